/** Whether there is something to show: blanks and 0 are nothing, an empty list is something. */
export const shouldRenderContent = (content: unknown) =>
  typeof content === 'string' ? content.trim() !== '' : Boolean(content);
