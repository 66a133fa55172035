import { formatNumber } from '@core/i18n/format';
import type { OverviewCard as CardType } from '@core/services/agent-insights/performanceCodes';
import { useStore } from '@vd/domain/useStore';
import { useListingPerformanceStyles } from '@vd/kit/headers/listingPerformanceStyles';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';

interface OverviewCardProps {
  cardDetails: { cardType: CardType; title: string; count?: number };
  /** The card has been selected. */
  onPress?: () => void;
}

/** A count of the listing. The selected one is what the graph shows. */
export const OverviewCard = observer(({ cardDetails, onPress }: OverviewCardProps) => {
  const { data, setSelectedCard } = useStore().listingPerformanceInsightsService;
  const { overviewCard: styles } = useListingPerformanceStyles();
  const { cardType, title, count } = cardDetails;
  const isSelected = data.selectedCard === cardType;
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      onPress={() => {
        setSelectedCard(cardType);
        onPress?.();
      }}
      style={[styles.container, isSelected && styles.selectedContainer]}
    >
      <Text
        {...injectViewId(`overview-title-${cardType}`)}
        type={Text.types.BodyRegular3}
        numberOfLines={1}
      >
        {title}
      </Text>
      <Text {...injectViewId(`${cardType}-count`)} type={Text.types.H3} numberOfLines={1}>
        {formatNumber(count) || '–'}
      </Text>
    </Touchable>
  );
});
OverviewCard.displayName = 'OverviewCard';
