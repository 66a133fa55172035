import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getAutoRepostId } from '@vd/domain/listing/products/getAutoRepostId';
import { useStore } from '@vd/domain/useStore';
import type { RepostPlan } from './creditForecast';
import { CREATE_AUTO_REPOST_DATE_FORMAT, type Duration } from './schedules';

type OnSaved = (listing: ManagedListing) => void;

/**
 * Sends plans to the service. What it has taken is done: the callers go on also when the listing
 * cannot be read again, and are then given it as it was. Otherwise the agent would order it twice.
 */
export function useAutoRepostRequests(listing: ManagedListing, onFailed?: OnSaved) {
  const { appState, listings } = useStore();
  const { tellFailure } = useOutcomes();
  const { id: listingId, statusCode } = listing;
  const origin = getOrigin(listings, '');

  const reread = (onRead: OnSaved) =>
    listings.updateListingAfterRepost(
      listingId,
      false,
      onRead,
      () => onRead(listing),
      false,
      false,
      statusCode,
    );
  const fail = (reason?: string) => {
    appState.isLoading = false;
    tellFailure(undefined, reason);
    // The agent is to see what there is.
    if (onFailed) reread(onFailed);
  };
  const bodyOf = ({ schedules, interval }: RepostPlan, { start, end }: Duration) => ({
    listingId,
    startDate: start.format(CREATE_AUTO_REPOST_DATE_FORMAT),
    endDate: end.endOf('day').format(CREATE_AUTO_REPOST_DATE_FORMAT),
    schedules,
    origin,
    recurring: interval,
  });

  return {
    create: (plan: RepostPlan, duration: Duration, onSaved: OnSaved) =>
      listings.createAutoRepost(bodyOf(plan, duration), () => reread(onSaved), fail),

    edit(plan: RepostPlan, duration: Duration, onSaved: OnSaved) {
      const autoRepostId = getAutoRepostId(listing);
      if (autoRepostId === undefined) return;
      const body = { ...bodyOf(plan, duration), autoRepostId };
      listings.editAutoRepost(body, () => reread(onSaved), fail);
    },

    stop: (onSaved: OnSaved) =>
      listings.stopAutoRepost({ listingId, origin }, () => reread(onSaved), fail),
  };
}
