import { deviceStorage } from '@platform/storage';

/**
 * Reads a document that the phone keeps. Every field of a step asks for it: it is parsed again only
 * when it has changed, and nobody may change what all of them share.
 */
export function keptDocument<Document>(key: string) {
  let last: { text: string; document: Document } | undefined;
  return async () => {
    const text = await deviceStorage.getItem(key);
    if (text === null) return undefined;
    if (last?.text !== text) last = { text, document: JSON.parse(text) };
    return last.document;
  };
}
