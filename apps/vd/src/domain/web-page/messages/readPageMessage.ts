import { parseJson } from '@vd/base/utilities/parseJson';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { readListing } from '@vd/domain/listing/readListing';

/** The named fields that are texts or numbers, as texts. Empty ones count as missing. */
export const textsOf = <Name extends string>(value: unknown, ...names: Name[]) => {
  const fields = names.flatMap((name) => {
    const field: unknown = Object(value)[name];
    const isText = typeof field === 'string' || typeof field === 'number';
    return isText && String(field).trim() ? [[name, String(field)]] : [];
  });
  return Object.fromEntries(fields) as Partial<Record<Name, string>>;
};

const listingOf = (value: unknown): ManagedListing | undefined =>
  Number(Object(value).id) ? readListing(Object(value)) : undefined;

export type PageMessage = NonNullable<ReturnType<typeof readPageMessage>>;

/** What a page posts may hold anything: this is what the app looks at. Nothing when it is no message. */
export function readPageMessage(text: string) {
  const message = parseJson(text);
  if (!message) return undefined;
  const { payload, data, exited, listingData } = Object(message);
  return {
    ...textsOf(message, 'action', 'source', 'url', 'creditType', 'purchaseId'),
    ...textsOf(message, 'status', 'listingId', 'navigate', 'param'),
    isExit: !!exited,
    listingData: listingOf(listingData),
    payload: textsOf(payload, 'url', 'page', 'status', 'listingId'),
    shared: textsOf(typeof data === 'string' ? parseJson(data) : data, 'url', 'title'),
  };
}
