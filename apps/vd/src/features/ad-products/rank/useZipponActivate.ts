import { Config } from '@core/env';
import { AgentScope } from '@core/lifecycle';
import { showDialog } from '@platform/dialogs';
import { findProduct } from '@vd/features/listings/card/facts/findProduct';
import type { ManagedListing } from '@vd/features/listings/model';
import { Countries } from '@vd/shell/constants/markets';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { useStore } from '@vd/shell/hooks';
import { useSingleRun } from '@vd/shell/hooks/useSingleRun';
import { useLocalize } from '@vd/shell/locale';
import { getSevenDaysFromNow } from '@vd/shell/utilities/dates';
import { useState } from 'react';
import { LISTING_RANK_CREDIT_CONSUMED } from '../events';
import { useRefreshAfterPurchase } from '../useRefreshAfterPurchase';
import { ACTIONS } from './ACTIONS';
import type { RankData } from './RankData';
import { useRankEvents } from './useRankEvents';
import { rankOrigin } from './useRepost';

interface Activation {
  expectedCredit: number;
  /** Zippon runs. */
  onBackPress: () => void;
}

/** Books Zippon for a listing to move it up. */
export function useZipponActivate({
  item,
  rankData,
}: {
  item: ManagedListing;
  rankData: RankData;
}) {
  const { adProductDetails, listingPrices } = useStore();
  const { formatMessage, locale } = useLocalize();
  const { refreshCard, refreshCredits, refreshRanks } = useRefreshAfterPurchase();
  const { send } = useRankEvents();
  const once = useSingleRun();
  const [isActivating, setActivating] = useState(false);

  const refresh = () => {
    const zippon = findProduct(item, ProductTypes.Zippon);
    if (!zippon) return;
    refreshCredits();
    refreshCard(item, { isMovedUp: Config.COUNTRY !== Countries.Sg && !zippon.isActive });
    refreshRanks();
  };

  return {
    isActivating,
    endDateZippon: getSevenDaysFromNow(
      locale,
      'DD MMM YYYY, HH:mm',
      formatMessage({ id: 'hours' }),
    ),

    handleZipponActivate: ({ expectedCredit, onBackPress }: Activation) =>
      once(async () => {
        setActivating(true);
        const isSameAgent = AgentScope.watch();
        const isBooked = await listingPrices.activateAdProduct({
          listingId: item.id,
          productType: ProductTypes.Zippon,
          charge: expectedCredit,
          isAuto: false,
          origin: rankOrigin(),
        });
        setActivating(false);
        if (!isSameAgent()) return;
        if (isBooked) {
          send(LISTING_RANK_CREDIT_CONSUMED, {
            item,
            action: ACTIONS.ZIPPON,
            expectedCredit,
            rankData,
          });
          adProductDetails.fetchAdProductDetail(item.id, ProductTypes.Zippon);
          refresh();
          onBackPress();
        } else {
          showDialog({
            title: formatMessage({ id: 'common.alert' }),
            message: formatMessage({ id: 'listing.product.auto.failure' }),
            buttons: [{ text: formatMessage({ id: 'common.ok' }) }],
          });
        }
      }),
  };
}
