import { AgentScope } from '@core/lifecycle';
import { useLeave } from '@core/navigation';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { forgetFailure, useOutcomes } from '@vd/base/hooks/useOutcomes';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { BULK_ACTION_REPOST_RESULT } from '@vd/base/navigation/routes';
import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import { getRepostCharge } from '@vd/domain/listing/products/prices';
import { useRefreshAfterPurchase } from '@vd/domain/listing/products/useRefreshAfterPurchase';
import type { Batch } from '@vd/domain/listing/store/BulkAction';
import { useStore } from '@vd/domain/useStore';
import { useRef, useState } from 'react';
import type { RepostEntry } from './RepostEntry';

/** The time between two looks at a batch, in milliseconds. Each is e times as long as the last. */
const firstDelay = 1000;

/** The key of what agents are told whose reposts are ordered, and cannot be followed. */
const paid = 'common.unclear';

/**
 * Reposts many listings at once, and shows how it went: also to an agent who has turned to
 * something else meanwhile.
 */
export function useBatchRepost() {
  const { appState, bulkAction, listings, netinfo } = useStore();
  const { tellFailure } = useOutcomes();
  const { refreshCredits } = useRefreshAfterPurchase();
  const leave = useLeave();
  const [isBusy, setBusy] = useState(false);
  /** Paid for, while the agent does not know yet how it went. It is never ordered a second time. */
  const ordered = useRef<{ entries: RepostEntry[]; batchId: string }>(undefined);

  const end = () => {
    appState.isLoading = false;
    setBusy(false);
    refreshCredits();
  };
  const fail = (reason?: string) => {
    end();
    tellFailure(undefined, reason);
  };

  const complete = (entries: RepostEntry[], batch: Batch) => {
    const { successCount = 0, failedCount = 0 } = batch;
    const failedItems = failedCount === 0 ? [] : (batch.failedItems ?? []);
    const codes = new Map(failedItems.map(({ listingId, errorCode }) => [listingId, errorCode]));
    const successListings = entries.filter(({ id }) => !codes.has(id));
    const failedListings: Record<string, RepostEntry[]> = {};
    for (const entry of entries) {
      const code = codes.get(entry.id);
      if (code !== undefined) failedListings[code] = [...(failedListings[code] ?? []), entry];
    }

    const finish = () => {
      ordered.current = undefined;
      end();
      netinfo.clear();
      const { adcredit = 0, listings: estimated = [] } = bulkAction.data ?? {};
      const saved = estimated
        .filter(({ listingId }) => codes.has(listingId))
        .reduce((sum, listing) => sum + getRepostCharge(listing), 0);
      NavigationService.navigate(BULK_ACTION_REPOST_RESULT, {
        successListings,
        failedListings,
        failedCount,
        successCount,
        creditsConsumed: adcredit - saved,
      });
    };
    if (successListings.length === 0) return finish();
    const ids = successListings.map(({ id }) => id);
    return listings.updateMultipleListings(ids, finish, (failure) => {
      // The shell asks whoever is offline to try again. Otherwise the reposts are done and paid: an
      // agent who is told of an error would order them anew.
      if (failure === NO_INTERNET_ERROR) fail(paid);
      else finish();
    });
  };

  const fetchBatchStatus = (
    entries: RepostEntry[],
    batchId: string,
    isSameAgent: () => boolean,
    delay = firstDelay,
    attempt = 0,
  ) => {
    setTimeout(() => {
      if (!isSameAgent()) return;
      const origin = getOrigin(listings, '', 'bulk');
      bulkAction.batchRepostStatus({ batchId, origin }, (batch) => {
        if (!isSameAgent()) return;
        if (!batch) fail(paid);
        else if (batch.status === 'COMPLETE') complete(entries, batch);
        else {
          const next = Math.exp(attempt) * firstDelay;
          fetchBatchStatus(entries, batchId, isSameAgent, next, attempt + 1);
        }
      });
    }, delay);
  };

  const repost = async (entries: RepostEntry[]) => {
    if (isBusy || appState.isLoading) return;
    const isSameAgent = AgentScope.watch();
    forgetFailure();
    setBusy(true);
    appState.isLoading = true;
    if (ordered.current) {
      fetchBatchStatus(ordered.current.entries, ordered.current.batchId, isSameAgent);
      return;
    }
    const origin = getOrigin(listings, '', 'bulk');
    const { batchId, isUnclear, reason } = await bulkAction.repostListings(entries, origin);
    if (!isSameAgent()) return;
    if (batchId) {
      ordered.current = { entries, batchId };
      fetchBatchStatus(entries, batchId, isSameAgent);
      return;
    }
    fail(reason);
    if (isUnclear) {
      // It may be paid for. The listings themselves show whether they were reposted.
      listings.disableMultiselectMode();
      leave();
    } else {
      // At a price that has changed the service refuses, however often it is asked.
      bulkAction.estimateCredit(entries);
    }
  };

  return { isBusy, repost };
}
