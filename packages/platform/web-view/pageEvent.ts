/** JSON that is safe inside a script: no text in it can end that. */
export const scriptLiteral = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The script that tells a page something, by an event of its document. */
export const pageEvent = (name: string, detail: object) =>
  `document.dispatchEvent(new CustomEvent(${scriptLiteral(name)}, { detail: ${scriptLiteral(detail)} })); true;`;
