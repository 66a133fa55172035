import { Icon } from '@tessel/icon';
import { LightBulbSimpleIdeaOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverviewCards } from '../store/performanceCodes';
import { Coachmark } from '../tour/Coachmark';
import { usePerformanceEvent } from '../usePerformanceEvent';
import { CardContentLoader } from './CardContentLoader';

interface PriceInsightsProps {
  title: string;
  description: string;
}

/** Compares the asking price with those of similar listings nearby. */
export const PriceInsights = observer(({ title, description }: PriceInsightsProps) => {
  const { data, priceInsightsResponse, listingPriceInsightsStatus } =
    useStore().listingPerformanceInsightsService;
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const sendPerformanceEvent = usePerformanceEvent();
  const { listingId, selectedCard } = data;
  const { similarListingCount } = priceInsightsResponse;

  // biome-ignore lint/correctness/useExhaustiveDependencies: counted once for each comparison
  useEffect(() => {
    if (listingId && similarListingCount) sendPerformanceEvent('PriceInsightImpression');
  }, [listingId, similarListingCount]);

  if (selectedCard === OverviewCards.Leads) return null;
  if (listingPriceInsightsStatus.loading) return <CardContentLoader />;
  return (
    <Coachmark step={4} arrowDirection="down" showInMiddle>
      <Surface
        backgroundColor="fill/neutral/secondary"
        borderColor="border/active/secondary"
        borderWidth={1}
        borderRadius="medium"
        style={[styles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
      >
        <Icon
          icon={LightBulbSimpleIdeaOutline}
          width={24}
          height={24}
          color="icon/warning/primary"
        />
        <View style={[styles.texts, { gap: spacing('x1') }]}>
          <Text typography="label/s" {...injectViewId('price-insights-title')}>
            {formatMessage({ id: 'price_insights' })}
          </Text>
          <Text typography="label/xs">{title}</Text>
          <Text typography="body/xs">{description}</Text>
        </View>
      </Surface>
    </Coachmark>
  );
});
PriceInsights.displayName = 'PriceInsights';

const styles = StyleSheet.create({ card: { flexDirection: 'row' }, texts: { flex: 1 } });
