import { settle } from '@core/lifecycle';
import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';
import { mediaOf } from '../../document/mediaSections';

interface Addition {
  listing: ListingDocument;
  mediaClass: string;
  /** What was added to it before, or is meanwhile: `listing` may not have it yet. */
  arrived: Set<number>;
  send: () => Promise<{ media?: number }>;
  load: (listing: ListingDocument) => Promise<ListingDocument>;
  isCancelled?: () => boolean;
}

/**
 * Adds a medium, and resolves with its id. When the answer gets lost, the listing shows whether it has
 * arrived: sent again, it would be there twice.
 */
export async function addOnce({ listing, mediaClass, arrived, send, load, isCancelled }: Addition) {
  const before = new Set(mediaOf(listing, mediaClass).map(({ id }) => id));
  let found: number | undefined;
  const settlement = await settle({
    send,
    async wasDone() {
      if (isCancelled?.()) return false;
      const fresh = await load(listing);
      found = mediaOf(fresh, mediaClass).find(
        ({ id = 0 }) => !before.has(id) && !arrived.has(id),
      )?.id;
      return found !== undefined;
    },
  });
  if (settlement.outcome !== 'done') throw settlement.failure;
  const id = settlement.reply?.media ?? found ?? 0;
  arrived.add(id);
  return id;
}
