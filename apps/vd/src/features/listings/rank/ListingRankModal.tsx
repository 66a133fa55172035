/*
 * Chooses one action that could move a listing up and shows the matching offer in a bottom sheet.
 * useRankProposal loads credits and placements, settles on an action and then asks for the rank
 * expected from it; until then the sheet shows a skeleton. Rank, prediction and measures are
 * gathered once and spread into whichever view is chosen. The repost view is defined here: it asks
 * for confirmation, compares the balance with the price and hands the purchase to handleRepost.
 */
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { Platform } from '@vd/base/theme/Platform';
import { creditText } from '@vd/base/utilities/text/creditText';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import {
  LISTING_RANK_CREDIT_CLICK,
  LISTING_RANK_CREDIT_IMPRESSION,
} from '@vd/domain/listing/products/events';
import { getKnownBalance } from '@vd/domain/listing/products/getKnownBalance';
import { useBalanceText } from '@vd/domain/listing/products/useBalanceText';
import { useLackOfCredits } from '@vd/domain/listing/products/useLackOfCredits';
import { apexaAgentOf } from '@vd/domain/placements/apexaAgentOf';
import { useAgentPropertyType, usePropertyName } from '@vd/domain/placements/listingPlace';
import { useStore } from '@vd/domain/useStore';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { Skeleton } from '@vd/kit/Skeleton';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ACTIONS, type RankAction } from './ACTIONS';
import { getExpectedCredit } from './actionCredits';
import { ApexaAgentRankModal } from './apexa-agent/ApexaAgentRankModal';
import { MrtApexaAgent } from './apexa-agent/MrtApexaAgent';
import { usePlacements } from './apexa-agent/usePlacements';
import { Details } from './Details';
import { getRankConditions } from './getRankConditions';
import { RankActionView, type RankedListing } from './RankActionView';
import { useRankEvents } from './useRankEvents';
import { useRepost } from './useRepost';
import { useZippon } from './useZippon';
import { ZipponRankModal } from './ZipponRankModal';

interface ListingRankModalProps {
  item: ManagedListing;
  /** The sheet is gone. */
  onClose: () => void;
}

/** How a listing ranks, and the one action that would move it up best. */
export const ListingRankModal = observer(({ item: pressed, onClose }: ListingRankModalProps) => {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const { height } = useWindowDimensions();
  // Closing takes two steps. Setting this to false starts it, and onClose runs only on the sheet's
  // onDismiss, so the parent can keep the sheet mounted until it is gone.
  const [isVisible, setVisible] = useState(true);
  // As the agent saw it. The action changes it while the sheet closes.
  const [item] = useState(pressed);
  const { action, typeCode, placements } = useRankProposal(item);
  const propertyName = usePropertyName(item, typeCode);
  // A height of 756 gives 0.78 × 756, about 590, while 757 gives 0.68 × 757, about 515.
  // RankActionView takes its scrolled part as a share of this.
  const rankContainerHeight = height * (checkIsLessThenSixInchDevice(height) ? 0.78 : 0.68);
  const onBackPress = () => setVisible(false);

  const { rank, lastUpdated } = listings.listingRankingDataV2;
  // A listing without a rank entry spreads nothing, so its rank stays undefined and the banner
  // shows a dash. lastUpdated comes after the spread because it belongs to the whole set of ranks
  // and has to win over a value in the entry.
  const ranked = {
    rankData: { ...rank[item.id], lastUpdated },
    rankPrediction: listings.rankPrediction,
    district: item.location?.districtText ?? '',
    propertyName,
    rankContainerHeight,
    onBackPress,
  };
  const { slot, creditToBeCharged, stations } = placements;

  return (
    <BottomModalView
      bodyStyle={{ gap: 8 }}
      title={formatMessage({ id: 'listing-rank-modal-title' })}
      isVisible={isVisible}
      onClosePress={onBackPress}
      onDismiss={onClose}
    >
      {!action && (
        <View style={{ height: rankContainerHeight }}>
          <SuggestionSkeleton />
        </View>
      )}
      {action === ACTIONS.REPOST && <RepostRankModal item={item} {...ranked} />}
      {action === ACTIONS.ZIPPON && <ZipponRankModal item={item} {...ranked} />}
      {action === ACTIONS.MRT_AX && (
        <MrtApexaAgent axData={stations} typeCode={typeCode} {...ranked} />
      )}
      {action === ACTIONS.APEXA_AGENT && slot && (
        <ApexaAgentRankModal
          item={item}
          typeCode={typeCode}
          axData={slot}
          creditToBeCharged={creditToBeCharged}
          {...ranked}
        />
      )}
    </BottomModalView>
  );
});
ListingRankModal.displayName = 'ListingRankModal';

/**
 * Read by RepostRankModal. ListingRankModal and useRankProposal each have a local action that
 * hides this one.
 */
const action = ACTIONS.REPOST;

/** Offers a repost to move the listing up. */
const RepostRankModal = observer(
  ({ item, onBackPress, ...ranked }: RankedListing & { item: ManagedListing }) => {
    const { balanceCredit } = useStore();
    const { formatMessage } = useLocalize();
    const alertDialog = useAlertDialog();
    const tellLackOfCredits = useLackOfCredits();
    const { handleRepost } = useRepost();
    const { send } = useRankEvents();
    const { rankData } = ranked;
    const balanceText = useBalanceText();
    // After a failed read the balance is passed on as undefined, so that Details does not get a
    // figure left from before.
    const credits = balanceCredit.fetchInfo.error ? undefined : balanceCredit.data;
    const expectedCredit = getExpectedCredit({ item, action });
    // One object for the impression, the click and the repost itself, so all three carry the same
    // price and rank.
    const spending = { item, action, expectedCredit, rankData };
    const text = (id: string, values?: Record<string, string>) => formatMessage({ id }, values);
    const price = creditText(expectedCredit, formatMessage);

    // biome-ignore lint/correctness/useExhaustiveDependencies: once for each price that is shown
    useEffect(() => {
      // spending and rankData are new objects on each render, so the effect depends on the values
      // inside them; depending on the objects would send an impression per render. A price of 0
      // sends none.
      if (expectedCredit) send(LISTING_RANK_CREDIT_IMPRESSION, spending);
    }, [item.id, expectedCredit, rankData.rank, rankData.total]);

    // The click is sent before the balance is compared, so it also counts an agent who cannot pay.
    // With a price of 3, a balance of 2 stops here and leaves the sheet open, while a balance of 3
    // goes on.
    const confirm = () => {
      send(LISTING_RANK_CREDIT_CLICK, spending);
      if (getKnownBalance(balanceCredit) < expectedCredit) {
        tellLackOfCredits();
        return;
      }
      // Not awaited: the sheet starts to close at once and the outcome is told after it. Zippon
      // differs, as its sheet waits for the booking.
      handleRepost(spending);
      onBackPress();
    };

    // The dialog holds the confirm of the render that opened it, so the price named in the text is
    // the one compared and handed over. The balance is read from the store at the moment of
    // confirming.
    const ask = () =>
      alertDialog.show({
        title: text('ad_product.confirm_repost'),
        description: text('ad_product.repost_description', { amount: price }),
        subDescription: balanceText('ad_product.repost_sub_description'),
        buttons: [
          { text: text('common.cancel') },
          { text: text('common.confirm'), onPress: confirm },
        ],
        configs: { buttons: { isNotUppercase: true } },
      });

    return (
      <RankActionView
        {...ranked}
        action={action}
        buttonTitle={text('listing-rank-modal-action-button-text-repost', {
          expectedCredit: price,
        })}
        onPress={ask}
      >
        <Details expectedCredit={expectedCredit} creditBalance={credits} />
      </RankActionView>
    );
  },
);
RepostRankModal.displayName = 'RepostRankModal';

/** By which the service knows what an action would do. */
const activities: Record<RankAction, string> = {
  [ACTIONS.REPOST]: 'repost',
  [ACTIONS.ZIPPON]: 'zippon',
  [ACTIONS.APEXA_AGENT]: 'apexa-agent',
  [ACTIONS.MRT_AX]: 'apexa-agent',
  [ACTIONS.NOT_ENOUGH_CREDITS]: 'repost',
};

/**
 * The action that would move the listing up best; nothing until that is known. It stays the same
 * once the agent has seen it, whatever that action changes. The caller observes the stores.
 */
function useRankProposal(item: ManagedListing) {
  const app = useStore();
  const { balanceCredit, listings } = app;
  const apexaAgent = apexaAgentOf(app);
  const typeCode = useAgentPropertyType(item);
  const { adProductData, isCreditInsufficient } = useZippon(item);
  const placements = usePlacements(item, typeCode);
  const [isLoaded, setLoaded] = useState(false);
  // Empty until a choice is made. It is set only while empty, which is what keeps the offer from
  // changing under the agent when a purchase alters credits or products.
  const [action, propose] = useState<RankAction>();

  useEffect(() => {
    balanceCredit.getAvailableCredit();
    // The placement kinds live in a store, so they are fetched only if nobody has loaded them yet.
    // The credits are asked for on every opening.
    if (!apexaAgent.apexaAgentMenuData) apexaAgent.fetchApexaAgentTypes();
  }, [balanceCredit, apexaAgent]);

  // The kinds of placements tell which of them there may be for the listing.
  const areKindsKnown = apexaAgent.menuFetchInfo.isLoaded;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the agent asks
  useEffect(() => {
    if (!areKindsKnown) return;
    // The choice weighs places against the other offers, so it waits for both loads. Proposing
    // after the first one could fix a lesser action before a free place is known.
    Promise.all([balanceCredit.fetchCreditInfo(), placements.load()]).then(() => setLoaded(true));
  }, [areKindsKnown]);

  // The state is set while rendering, which React allows for a component's own state and answers
  // by rendering again before the children. The check on action ends the loop: once one is
  // proposed this block is skipped. It reads the stores as they are in this render, after loading.
  if (isLoaded && !action) {
    const { place, stations } = placements;
    const conditions = getRankConditions({
      item,
      adProductData,
      isCreditInsufficient,
      typeCode,
      place,
    });
    const isZipponWanted = conditions.zipponCondition || conditions.isZipponTh;
    // Zippon Pro takes its place.
    const isZipponOffered = adProductData && !adProductData.isDisabled;
    // The order is the preference: a free place, then stations for a listing that meets the MRT
    // condition, then Zippon if it is both wanted and on offer, and a repost for everything else.
    // A disabled Zippon therefore ends in a repost even when the conditions ask for it, and so
    // does a listing without Zippon data.
    if (placements.isPlaceFree) propose(ACTIONS.APEXA_AGENT);
    else if (conditions.mrtCondition && stations.length > 0) propose(ACTIONS.MRT_AX);
    else propose(isZipponWanted && isZipponOffered ? ACTIONS.ZIPPON : ACTIONS.REPOST);
  }

  // The prediction depends on the action, so it is read only after the choice. The old one is
  // cleared before the request because the store holds a single prediction; with null,
  // RankActionView leaves out the expected place until the answer is there.
  useEffect(() => {
    if (!action) return;
    listings.rankPrediction = null; // of another listing
    listings.fetchRankPrediction(item.id, activities[action]);
  }, [listings, item.id, action]);

  return { action, typeCode, placements };
}

/** On such a screen a sheet needs a larger share of the height for the same content. */
const checkIsLessThenSixInchDevice = (screenHeight: number) => screenHeight <= 756;

/** Stands in the place of a suggestion until it is known what to suggest. */
function SuggestionSkeleton() {
  // Before scaling, the three bars end at 14, 34 and 52, within the height of 56. The lower two
  // follow the window's width, less 96 and less 140, so they stay inside the skeleton, which is
  // the width less 64.
  const { width } = useWindowDimensions();
  const { SizeScale } = Platform;
  const radius = SizeScale(4);
  return (
    <Skeleton
      width={width - SizeScale(64)}
      height={SizeScale(56)}
      bars={[
        { top: 0, width: SizeScale(120), height: SizeScale(14), radius },
        { top: SizeScale(22), width: width - SizeScale(96), height: SizeScale(12), radius },
        { top: SizeScale(40), width: width - SizeScale(140), height: SizeScale(12), radius },
      ]}
    />
  );
}
