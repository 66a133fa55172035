import { Text } from '@tessel/text';
import { LinearGradient } from 'expo-linear-gradient';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { priceUIAtom } from '../state/priceUIAtom';
import { priceText } from './priceText';

/** Low, usual and high prices, with sharp edges between them. */
const bands = ['#0071EA', '#0071EA', '#00CC70', '#00CC70', '#FF5405', '#FF5405'] as const;
const edges = [0, 1 / 3, 1 / 3, 2 / 3, 2 / 3, 1] as const;
/** Between the two prices: the listing costs less than usual, or more. */
const below = ['#0071EA', '#009194'] as const;
const above = ['#FF0F0F', '#FF5405'] as const;
const ticks = [0, 1, 2, 3, 4];

const alignments = ['left', 'center', 'right'] as const;

/** Where the price of the listing stands between the lowest and the highest that were paid. */
export function PriceInsightsGraph() {
  const t = useStepTexts();
  const {
    priceInsightListingPrice: price,
    estimatedPrice,
    medianTransactedPrice,
    lowestTransactedPrice: lowest,
    highestTransactedPrice: highest,
  } = useAtomValue(priceUIAtom);
  const compared = estimatedPrice || medianTransactedPrice;

  const placeOf = (value: number) =>
    Math.min(Math.max((value - lowest) / (highest - lowest || 1), 0), 1);
  const left = (value: number) => `${placeOf(value) * 100}%` as const;
  const textAlign = (value: number) => alignments[Math.min(Math.floor(placeOf(value) * 3), 2)];
  const isAbove = price > compared;

  return (
    <View>
      <View style={styles.area}>
        <LinearGradient
          colors={bands}
          locations={edges}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.bar}
        />
        <View style={styles.ticks}>
          {ticks.map((tick) => (
            <View key={tick} style={styles.tick} />
          ))}
        </View>
        <LinearGradient
          colors={isAbove ? above : below}
          style={[
            styles.comparison,
            {
              left: left(Math.min(price, compared)),
              right: `${100 - placeOf(Math.max(price, compared)) * 100}%`,
            },
          ]}
        />
        <Text
          typography="label/xs"
          style={[styles.label, styles.listingLabel, { textAlign: textAlign(price) }]}
        >
          {t('price_insights_yours', { price: priceText(price) })}
        </Text>
        <View style={[styles.marker, styles.listingMarker, { left: left(price) }]} />
        <View style={[styles.marker, styles.comparedMarker, { left: left(compared) }]} />
        <View style={[styles.dot, { left: left(price) }]} />
        <Text
          typography="label/xs"
          style={[styles.label, styles.comparedLabel, { textAlign: textAlign(compared) }]}
        >
          {t(estimatedPrice ? 'price_insights_estimate' : 'price_insights_median')}{' '}
          {priceText(compared)}
        </Text>
      </View>
      <View style={styles.range}>
        <Text typography="caption/xs">{priceText(lowest)}</Text>
        <Text typography="caption/xs">{priceText(highest)}</Text>
      </View>
    </View>
  );
}

const height = 90;
const middle = height / 2;

const styles = StyleSheet.create({
  area: { height },
  bar: { position: 'absolute', left: 0, right: 0, top: middle - 8, height: 16, borderRadius: 8 },
  ticks: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: middle - 2,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  tick: { height: 4, borderWidth: 1, borderColor: 'white' },
  comparison: { position: 'absolute', top: middle - 2, height: 4 },
  label: { position: 'absolute', left: 0, right: 0 },
  listingLabel: { top: 0 },
  comparedLabel: { bottom: 0 },
  marker: { position: 'absolute', width: 2, marginLeft: -1, backgroundColor: 'black' },
  listingMarker: { top: height / 4, height: height / 4 },
  comparedMarker: { top: middle, height: height * 0.3 },
  dot: {
    position: 'absolute',
    top: middle - 8,
    marginLeft: -8,
    width: 16,
    height: 16,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: 'white',
    backgroundColor: 'black',
  },
  range: { flexDirection: 'row', justifyContent: 'space-between' },
});
