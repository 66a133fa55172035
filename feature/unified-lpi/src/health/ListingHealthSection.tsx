import { useTranslate } from '@core/i18n';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { ListingInsightsCard, type ListingInsightsCardProps } from './ListingInsightsCard';

export function ListingHealthSection(card: ListingInsightsCardProps) {
  const { color, spacing } = useTessel();
  const t = useTranslate(UnifiedLPITranslation.namespace);
  return (
    <View
      testID="listing-health-section"
      style={{
        padding: spacing('x4'),
        gap: spacing('x3'),
        backgroundColor: color('fill/neutral/primary'),
      }}
    >
      <Text typography="label/m">{t('unifiedLPI.listing_health.title')}</Text>
      <ListingInsightsCard {...card} />
    </View>
  );
}
