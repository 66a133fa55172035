import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { perform } from '@vd/domain/requests/perform';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useState } from 'react';
import { askCrossListing } from './askCrossListing';
import { CAN_LISTING_CROSS_LISTED } from './crossListingQueries';

interface Answer {
  orlCrossListing_canListingBeCrossListed?: { result?: boolean };
}

/** Whether the agent can post the listing on the Orlenta portal too. Its caller observes the stores. */
export function useCanListingCrossListed(listingId?: number) {
  const { locale } = useLocalize();
  const accounts = useStore().profile.profileData.overlapAgent?.length ?? 0;
  const isAsked = Config.COUNTRY === Countries.My && accounts > 0 && listingId !== undefined;
  const [answer, setAnswer] = useState<{ listingId?: number; result?: boolean }>({});

  useEffect(() => {
    if (!isAsked) return undefined;
    let isWanted = true;
    perform({
      task: 'asking whether a listing can be cross-listed',
      send: () => askCrossListing<Answer>(locale, CAN_LISTING_CROSS_LISTED, { listingId }),
      show: ({ orlCrossListing_canListingBeCrossListed: can }) => {
        if (isWanted) setAnswer({ listingId, result: can?.result });
      },
    });
    return () => {
      isWanted = false;
    };
  }, [isAsked, locale, listingId]);

  return { canCrossListed: isAsked && answer.listingId === listingId && !!answer.result };
}
