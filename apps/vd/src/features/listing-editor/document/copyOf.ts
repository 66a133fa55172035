/** A copy that shares nothing with the document, nor with the store that holds it. */
export const copyOf = <Document extends object>(document: Document): Document =>
  JSON.parse(JSON.stringify(document));
