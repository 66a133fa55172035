import { AgentScope, isAnswerLost, type Settlement, settle } from '@core/lifecycle';
import { untilAnswered } from '@core/lifecycle/untilAnswered';
import type { ListingDocument } from '../../document/ListingDocument';
import { mediaOf } from '../../document/mediaSections';

type Reply = { media?: number };

/** What was and is being added to one listing. */
export class Additions {
  /** What has arrived: the listing may have been loaded before. */
  readonly arrived = new Set<number>();
  readonly sending = new Set<Promise<Reply>>();
  /** What the listing had before a medium was sent whose answer did not come, by what was sent. */
  readonly lost = new Map<string, Set<number | undefined>>();
}

interface Addition {
  /** The file or the link. */
  source: string;
  listing: ListingDocument;
  mediaClass: string;
  additions: Additions;
  /** Asks whether it has arrived before it begins anew. */
  send: (hasArrived: () => Promise<boolean>) => Promise<Reply>;
  load: (listing: ListingDocument) => Promise<ListingDocument>;
  isCancelled?: () => boolean;
}

/**
 * Adds a medium, and resolves with its id. When the answer gets lost, the listing shows whether it has
 * arrived, then or when the agent tries again: sent once more, it would be there twice.
 */
export async function addOnce({ source, listing, mediaClass, additions, ...ways }: Addition) {
  const { arrived, sending, lost } = additions;
  const before = lost.get(source) ?? new Set(mediaOf(listing, mediaClass).map(({ id }) => id));
  let found: number | undefined;

  async function wasDone() {
    if (ways.isCancelled?.()) return false;
    // Another one that has just arrived would be taken for it.
    await Promise.allSettled(sending);
    return look();
  }
  async function look() {
    const fresh = await ways.load(listing);
    found = mediaOf(fresh, mediaClass).find(
      ({ id = 0 }) => !before.has(id) && !arrived.has(id),
    )?.id;
    return found !== undefined;
  }
  // While others are on their way, nobody can tell whose it is: one too many is better than one too few.
  const isThere = async () => sending.size === 1 && (await untilAnswered(look, AgentScope.watch()));
  async function send() {
    const answer = ways.send(isThere);
    sending.add(answer);
    try {
      return await answer;
    } catch (failure) {
      if (!ways.isCancelled?.()) throw failure;
      // The next ones do not wait until somebody has looked for it.
      throw Object.assign(new Error('The upload was cancelled.'), { isRefused: true });
    } finally {
      sending.delete(answer);
    }
  }

  const hasArrived = lost.has(source) && (await untilAnswered(wasDone, AgentScope.watch()));
  const settlement: Settlement<Reply> = hasArrived
    ? { outcome: 'done' }
    : await settle({ send, wasDone });
  if (settlement.outcome !== 'done') {
    if (ways.isCancelled?.() || isAnswerLost(settlement.failure)) lost.set(source, before);
    throw settlement.failure;
  }
  lost.delete(source);
  const id = settlement.reply?.media ?? found ?? 0;
  arrived.add(id);
  return id;
}
