/*
 * Offers Zippon for a listing and books it once the agent confirms. The view compares balance and
 * price, opens the confirmation and passes the price on to useZipponActivate, which sends the
 * booking and handles its outcome. A success is reported as an event, refreshes credits, card and
 * ranks, closes the sheet and tells the agent; a failure opens a dialog and leaves the sheet open.
 * Nothing after the request is carried out if the agent has changed meanwhile.
 */
import { Config } from '@core/env';
import { AgentScope } from '@core/lifecycle';
import { getListingName } from '@core/services/getListingName';
import { showDialog } from '@platform/dialogs';
import { Countries } from '@vd/base/constants/markets';
import { ProductTypes } from '@vd/base/constants/productCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useSingleRun } from '@vd/base/hooks/useSingleRun';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { getSevenDaysFromNow } from '@vd/base/utilities/dates/dateWithTime';
import { creditText } from '@vd/base/utilities/text/creditText';
import { findProduct } from '@vd/domain/listing/facts/findProduct';
import { getListingTitle } from '@vd/domain/listing/facts/getListingTitle';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { LISTING_RANK_CREDIT_CONSUMED } from '@vd/domain/listing/products/events';
import { getKnownBalance } from '@vd/domain/listing/products/getKnownBalance';
import { useBalanceText } from '@vd/domain/listing/products/useBalanceText';
import { useLackOfCredits } from '@vd/domain/listing/products/useLackOfCredits';
import { useRefreshAfterPurchase } from '@vd/domain/listing/products/useRefreshAfterPurchase';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ACTIONS } from './ACTIONS';
import { Details } from './Details';
import { RankActionView, type RankedListing } from './RankActionView';
import type { RankData } from './RankData';
import { useRankEvents } from './useRankEvents';
import { rankOrigin } from './useRepost';
import { useZippon } from './useZippon';

/** Offers Zippon to move the listing up. */
export const ZipponRankModal = observer(
  ({ item, onBackPress, ...ranked }: RankedListing & { item: ManagedListing }) => {
    const { balanceCredit } = useStore();
    const { formatMessage, locale } = useLocalize();
    const alertDialog = useAlertDialog();
    const tellLackOfCredits = useLackOfCredits();
    const { tell } = useOutcomes();
    const { creditToBeCharged: expectedCredit } = useZippon(item);
    const { handleZipponActivate, endDateZippon, isActivating } = useZipponActivate({
      item,
      rankData: ranked.rankData,
    });
    const balanceText = useBalanceText();
    const credits = balanceCredit.fetchInfo.error ? undefined : balanceCredit.data;
    const text = (id: string, values?: Record<string, string>) => formatMessage({ id }, values);
    const price = creditText(expectedCredit, formatMessage);

    // The balance is compared before the dialog opens, whereas a repost does so after Confirm. At
    // a price of 20, a balance of 19 ends here and a balance of 20 goes on to the question.
    const ask = () => {
      if (getKnownBalance(balanceCredit) < expectedCredit) {
        tellLackOfCredits();
        return;
      }
      alertDialog.show({
        title: text('ad_product.zippon.title.confirm'),
        description: text('ad_product.amount.needed.activate.zippon', { amount: price }),
        subDescription: balanceText('ad_product.current.available.balance'),
        buttons: [
          { text: text('common.cancel') },
          {
            text: text('common.confirm'),
            // Passes the price of the render that opened the dialog, so the charge sent is the one
            // the agent read and confirmed.
            onPress: () =>
              handleZipponActivate({
                expectedCredit,
                // Runs only after a successful booking. The call inside is to the component's own
                // onBackPress, which closes the sheet; the property of the same name is not in
                // scope there, so this does not call itself.
                onBackPress: () => {
                  onBackPress();
                  const name = getListingName(getListingTitle(item, locale), item.property);
                  tell(text('ad_product.booked', { product: ACTIONS.ZIPPON, name }));
                },
              }),
          },
        ],
        configs: { buttons: { isNotUppercase: true } },
      });
    };

    return (
      <RankActionView
        {...ranked}
        action={ACTIONS.ZIPPON}
        buttonTitle={text('listing-rank-modal-action-button-text-zippon', {
          expectedCredit: price,
        })}
        isLoading={isActivating}
        onPress={ask}
      >
        <Details expectedCredit={expectedCredit} creditBalance={credits} endDate={endDateZippon} />
      </RankActionView>
    );
  },
);
ZipponRankModal.displayName = 'ZipponRankModal';

interface Activation {
  /**
   * The confirmed price, which is sent as the charge and repeated in the consumed event.
   */
  expectedCredit: number;
  /** Zippon runs. */
  onBackPress: () => void;
}

/** Books Zippon for a listing to move it up. */
function useZipponActivate({ item, rankData }: { item: ManagedListing; rankData: RankData }) {
  const { adProductDetails, listingPrices } = useStore();
  const { formatMessage, locale } = useLocalize();
  const { refreshCard, refreshCredits, refreshRanks } = useRefreshAfterPurchase();
  const { send } = useRankEvents();
  const once = useSingleRun();
  // Shows progress on the button. State reaches the button only with the next render, so it cannot
  // hold back a second press in the same one; the booking itself goes through once.
  const [isActivating, setActivating] = useState(false);

  // A listing without a Zippon product refreshes nothing. isMovedUp is false for Sg whatever the
  // product's state; elsewhere it is true if item still has Zippon as inactive and false if it was
  // already running.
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
        // Taken before the request, so that the check after it can tell whether the agent is still
        // the same. Creating it after the await would compare the new agent with itself.
        const isSameAgent = AgentScope.watch();
        // A message id, not a text. It stands unless the callback brings a more exact one.
        let reason = 'listing.product.auto.failure';
        const isBooked = await listingPrices.activateAdProduct({
          listingId: item.id,
          productType: ProductTypes.Zippon,
          charge: expectedCredit,
          isAuto: false,
          origin: rankOrigin(),
          // Called without an argument, it keeps the present reason, because the default is
          // evaluated at the time of the call.
          failureCallback(known = reason) {
            reason = known;
          },
        });
        // Comes before the check on the agent, so the button stops loading even when the rest is
        // skipped. Past that check, a change of agent means no event, no refresh and no message.
        setActivating(false);
        if (!isSameAgent()) return;
        if (isBooked) {
          send(LISTING_RANK_CREDIT_CONSUMED, {
            item,
            action: ACTIONS.ZIPPON,
            expectedCredit,
            rankData,
          });
          // The reads started here and in refresh are not awaited, so the sheet closes without
          // waiting for the new data.
          adProductDetails.fetchAdProductDetail(item.id, ProductTypes.Zippon);
          refresh();
          onBackPress();
        } else {
          // onBackPress is not called on this path, so the offer stays on screen and the agent can
          // press it again.
          showDialog({
            title: formatMessage({ id: 'common.alert' }),
            message: formatMessage({ id: reason }),
            buttons: [{ text: formatMessage({ id: 'common.ok' }) }],
          });
        }
      }),
  };
}
