import { settle } from '@core/lifecycle';
import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';
import { mediaOf } from '../../document/mediaSections';

interface Addition {
  listing: ListingDocument;
  mediaClass: string;
  send: () => Promise<{ media?: number }>;
  load: (listing: ListingDocument) => Promise<ListingDocument>;
  isCancelled?: () => boolean;
}

/** What has arrived since a listing was loaded. */
const arrivals = new WeakMap<ListingDocument, Set<number>>();

/**
 * Adds a medium, and resolves with its id. When the answer gets lost, the listing shows whether it has
 * arrived: sent again, it would be there twice.
 */
export async function addOnce({ listing, mediaClass, send, load, isCancelled }: Addition) {
  const arrived = arrivals.get(listing) ?? new Set();
  arrivals.set(listing, arrived);
  const known = new Set([...mediaOf(listing, mediaClass).map(({ id }) => id), ...arrived]);
  let found: number | undefined;
  const settlement = await settle({
    send,
    async wasDone() {
      if (isCancelled?.()) return false;
      const fresh = await load(listing);
      found = mediaOf(fresh, mediaClass).find(({ id }) => !known.has(id))?.id;
      return found !== undefined;
    },
  });
  if (settlement.outcome !== 'done') throw settlement.failure;
  const id = settlement.reply?.media ?? found ?? 0;
  arrived.add(id);
  return id;
}
