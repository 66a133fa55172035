import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { CARD_TYPE_TO_METRIC, OverviewCards, type OverviewCardType } from '../constants';
import { useUnifiedLPIUIState } from '../state';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';

interface Props {
  cardDetails: { cardType: OverviewCardType; title: string; count: number };
  onPress?: () => void;
}

/** The total of a metric. A press shows its days on the graph. */
export function OverviewCard({ cardDetails: { cardType, title, count }, onPress }: Props) {
  const { spacing } = useTessel();
  const { selectedCard, setSelectedCard } = useUnifiedLPIUIState();
  const { trackMetricClick, trackViewTrendBreakdownClick } = useUnifiedLPIAnalytics();
  const isSelected = cardType === selectedCard;

  const press = () => {
    const metric = CARD_TYPE_TO_METRIC[cardType];
    trackMetricClick({ metric });
    if (cardType !== OverviewCards.Impressions) trackViewTrendBreakdownClick({ metric });
    setSelectedCard(cardType);
    onPress?.();
  };

  return (
    <Surface.Pressable
      accessibilityRole="button"
      aria-selected={isSelected}
      backgroundColor={isSelected ? 'fill/neutral/primary' : 'surface'}
      borderColor={isSelected ? 'border/active/primary' : 'border/neutral/primary'}
      borderWidth={1}
      borderRadius="large"
      onPress={press}
      style={[styles.card, { padding: spacing('x3') }]}
    >
      <Text
        typography="caption/xs"
        color="text/active/secondary"
        numberOfLines={1}
        testID={`overview-title-${cardType}`}
      >
        {title}
      </Text>
      <Text typography="label/m" numberOfLines={1} testID={`${cardType}-count`}>
        {count.toLocaleString()}
      </Text>
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({ card: { flex: 1 } });
