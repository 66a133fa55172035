const address = /^(?:https?:\/\/)?[\w.-]+\.[\w.-][\w\-.~:/?#[\]@!$&'()*+,;=]+$/;

/** Whether a text looks like a web address, or like the template of one. */
export const verifyUrl = (text: string) =>
  text.includes('.<ENV>') || address.test(text.replace('<ENV>', ''));
