import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { perform } from '@vd/state/requests';
import { useEffect, useState } from 'react';
import { askCrossListing } from './askCrossListing';
import {
  GET_ORL_CREDIT_PRICE,
  GET_ORL_CREDIT_PRICE_ACTIVATION_CREDIT,
} from './crossListingQueries';

interface Price {
  results?: { postListing?: number };
}

interface Answer {
  orlCrossListing_getORLCreditPrice?: Price;
  orlCrossListing_getORLActivationCredit?: Price;
}

/** What it costs to post a listing on the Orlenta portal. Its caller observes the stores. */
export function useGetOrlListingPrice(isAsked: boolean, listingId?: number) {
  const { locale } = useLocalize();
  const isByListing = !!useStore().features.data['corvane-crosslisting'];
  const [price, setPrice] = useState<{ listingId?: number; credits?: number }>({});

  useEffect(() => {
    if (!isAsked) return undefined;
    let isWanted = true;
    perform({
      task: 'asking for the price of cross-listing',
      send: () =>
        isByListing
          ? askCrossListing<Answer>(locale, GET_ORL_CREDIT_PRICE_ACTIVATION_CREDIT, { listingId })
          : askCrossListing<Answer>(locale, GET_ORL_CREDIT_PRICE),
      show: (answer) => {
        if (!isWanted) return;
        const { orlCrossListing_getORLActivationCredit: own } = answer;
        const { results } = (isByListing ? own : answer.orlCrossListing_getORLCreditPrice) ?? {};
        setPrice({ listingId, credits: results?.postListing });
      },
    });
    return () => {
      isWanted = false;
    };
  }, [isAsked, isByListing, locale, listingId]);

  const credits = price.listingId === listingId ? price.credits : undefined;
  // Only the price for all listings has a usual one.
  return { orlCreditPrice: isByListing ? credits : credits || 1 };
}
