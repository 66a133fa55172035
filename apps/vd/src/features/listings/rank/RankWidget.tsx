/*
 * Shows a listing's rank on its card and opens the rank sheet when it is pressed. RankWidget holds
 * the open state and learns through useIsPriority whether a placement already shows the listing
 * first. Both go into what is drawn: RankPromptText prints either the placement's text or the rank
 * with its total. The text is a component of its own and can be rendered without the press or the
 * sheet.
 */
import { lazyScreen } from '@core/navigation';
import { Text as TesselText } from '@tessel/text';
import { NOOP } from '@vd/base/constants/defaults';
import { RANK_MODERATE_MAX, RANK_MODERATE_MIN, RANK_TOP } from '@vd/base/constants/listingCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { RankData } from './RankData';

/**
 * The import sits inside the function, so a card does not pull in the sheet's code by being
 * loaded. The sheet is first rendered after a press.
 */
const ListingRankModal = lazyScreen(
  async () => (await import('./ListingRankModal')).ListingRankModal,
);

interface RankWidgetProps {
  listing: ManagedListing;
  rank: RankData;
}

/** Whether one of the agent's placements shows the listing first. */
function useIsPriority(listing: ManagedListing) {
  const app = useStore();
  // False until the look-up answers, so the card starts with the plain rank.
  const [isPriority, setPriority] = useState(false);
  useEffect(() => {
    // Each run of the effect has its own flag. When the card goes away or gets another listing,
    // the cleanup lowers it, and a late answer about the former listing is dropped instead of
    // being set on the new one.
    let isShown = true;
    const look = async () => {
      // Loaded apart from the list, which many agents leave without it.
      const { apexaAgentOf } = await import('@vd/domain/placements/apexaAgentOf');
      const isFirst = await apexaAgentOf(app).isShownFirst(listing);
      if (isShown) setPriority(isFirst);
    };
    // Catches a failed import as well as a failed look-up, since both are awaited inside look.
    look().catch(NOOP); // then its rank is shown
    return () => {
      isShown = false;
    };
  }, [app, listing]);
  return isPriority;
}

/** The rank of a listing on its card. A press shows what would move the listing up. */
export function RankWidget({ listing, rank }: RankWidgetProps) {
  const { formatMessage } = useLocalize();
  // The sheet is mounted only while this is true, and its onClose comes after it has gone. Each
  // opening is thus a new mount that takes the listing as it is then and chooses its action
  // afresh.
  const [isOpen, setOpen] = useState(false);
  // Besides the text, this disables the press, as does the top rank: in both cases there is no
  // better place to offer.
  const isPriority = useIsPriority(listing);
  return (
    <>
      <Touchable
        id="listing-rank-prompt"
        accessibilityHint={formatMessage({ id: 'listing-rank-modal-title' })}
        disabled={rank.rank === RANK_TOP || isPriority}
        hitSlop={12}
        onPress={() => setOpen(true)}
      >
        <RankPromptText rankObject={rank} isAxPriorityListing={isPriority} />
      </Touchable>
      {isOpen && <ListingRankModal item={listing} onClose={() => setOpen(false)} />}
    </>
  );
}

interface RankPromptTextProps {
  rankObject: RankData;
  /** Shown first by one of the agent's placements, wherever it ranks. */
  isAxPriorityListing?: boolean;
}

/**
 * The result is used as a key into the rankVisibilityPrompt styles, so a new band needs a style of
 * the same name. Both limits belong to the moderate band, and a missing rank is compared as 0.
 */
const getBand = (rank = 0) => {
  if (rank === RANK_TOP) return 'top';
  return rank >= RANK_MODERATE_MIN && rank <= RANK_MODERATE_MAX ? 'moderate' : 'poor';
};

/** The place of a listing among comparable ones. An arrow says that it can be a better one. */
export const RankPromptText = observer(
  ({ rankObject: { rank, total }, isAxPriorityListing }: RankPromptTextProps) => {
    const { features } = useStore();
    const { formatMessage } = useLocalize();
    const { rankVisibilityPrompt: styles } = useAdProductStyles();

    // Returns before the rank is looked at: such a listing shows neither number, total nor arrow,
    // even if it also has a rank. The feature flag changes only the typography.
    if (isAxPriorityListing) {
      const typography = features.data['lmv2-listing-expected-rank-v2'] ? 'body/xs' : 'label/s';
      return (
        <View style={styles.container} {...injectViewId('rank-prompt-text')}>
          <TesselText
            {...injectViewId('listing-rank')}
            typography={typography}
            color="text/success/primary"
          >
            {formatMessage({ id: 'rank-visibility-prompt-ranking-ax-count-text' })}
          </TesselText>
          <TesselText typography={typography} color="text/active/secondary">
            {formatMessage({ id: 'rank-visibility-prompt-ranking-ax-text' })}
          </TesselText>
        </View>
      );
    }
    // A missing rank or total is printed as a dash. A missing rank still gets the arrow, because
    // only the top rank leaves it out: of 1, 50 and undefined, the last two have one.
    return (
      <View style={styles.container} {...injectViewId('rank-prompt-text')}>
        <Text id="listing-rank" style={[styles.text, styles[getBand(rank)]]}>
          {formatMessage({ id: 'rank-visibility-prompt-ranking-text' }, { rank: rank ?? '-' })}
        </Text>
        <Text id="total-rank" style={styles.text}>
          {formatMessage({ id: 'rank-visibility-prompt-total-text' }, { total: total ?? '-' })}
        </Text>
        {rank !== RANK_TOP && (
          <IconDeskora
            {...injectViewId('listing-rank-cta')}
            name={IconDeskora.icons.ArrowRight}
            style={styles.arrow}
          />
        )}
      </View>
    );
  },
);
RankPromptText.displayName = 'RankPromptText';
