import { OverviewCards } from '@core/services/agent-insights/performanceCodes';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { LightBulbSimpleIdeaOutline } from '@tessel/icons';
import { Placeholder } from '@tessel/placeholder';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelectedListing } from '../store/useSelectedListing';
import { Coachmark } from '../tour/Coachmark';
import { usePerformanceEvent } from '../usePerformanceEvent';

interface PriceInsightsProps {
  title: string;
  description: string;
  onPressTryAgain: () => void;
}

/** Compares the asking price with those of similar listings nearby. */
export const PriceInsights = observer((props: PriceInsightsProps) => {
  const { title, description, onPressTryAgain } = props;
  const store = useStore().listingPerformanceInsightsService;
  const { data, priceInsightsResponse, selectedListingStatus } = store;
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const sendPerformanceEvent = usePerformanceEvent();
  const { listingId, selectedCard } = data;
  const { similarListingCount } = priceInsightsResponse;
  // My Listings knows the price of most listings.
  const isPriceKnown = useSelectedListing(listingId) !== undefined;
  const fetched = [
    store.listingPerformanceOverviewStatus,
    store.listingPriceInsightsStatus,
    ...(isPriceKnown ? [] : [selectedListingStatus]),
  ];

  // biome-ignore lint/correctness/useExhaustiveDependencies: counted once for each comparison
  useEffect(() => {
    if (listingId && similarListingCount) sendPerformanceEvent('PriceInsightImpression');
  }, [listingId, similarListingCount]);

  if (selectedCard === OverviewCards.Leads) return null;
  if (fetched.some(({ loaded }) => !loaded)) return <CardContentLoader />;
  const isFailed = fetched.some(({ error }) => error !== undefined);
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
          {isFailed ? (
            <>
              <Text typography="body/xs">{formatMessage({ id: 'price_insights.not_loaded' })}</Text>
              <Button small type="secondary" onPress={onPressTryAgain} style={styles.button}>
                <Button.Text>{formatMessage({ id: 'netinfo.btn.try.again' })}</Button.Text>
              </Button>
            </>
          ) : (
            <>
              <Text typography="label/xs">{title}</Text>
              <Text typography="body/xs">{description}</Text>
            </>
          )}
        </View>
      </Surface>
    </Coachmark>
  );
});
PriceInsights.displayName = 'PriceInsights';

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  texts: { flex: 1 },
  button: { alignSelf: 'flex-start' },
});

const lines = [
  { width: '60%', height: 20 },
  { width: '80%', height: 16 },
  { width: '100%', height: 14 },
  { width: '90%', height: 14 },
  { width: '75%', height: 14 },
] as const;

/** Stands in the place of the price insights while they load. */
function CardContentLoader() {
  const { spacing } = useTessel();
  return (
    <View style={[cardContentLoaderStyles.row, { gap: spacing('x4'), padding: spacing('x4') }]}>
      <Placeholder width={24} height={24} borderRadius="full" />
      <View style={[cardContentLoaderStyles.lines, { gap: spacing('x2') }]}>
        {lines.map((line) => (
          <Placeholder key={line.width} {...line} />
        ))}
      </View>
    </View>
  );
}

const cardContentLoaderStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  lines: { flex: 1 },
});
