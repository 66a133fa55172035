import { useScreenEventTracker } from '@core/analytics';
import { FieldName } from '@core/local-database';
import { Alert } from '@tessel/alert';
import { Badge } from '@tessel/badge';
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { type DimensionValue, Keyboard, StyleSheet, View } from 'react-native';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { Image, listingCreationImages } from '../../../kit';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { useIsFieldEditable } from '../../../kit/frame/useIsFieldEditable';
import { priceEventTrackingAtom } from '../state/priceEventTrackingAtom';
import { setPriceActionAtom, validatePriceActionAtom } from '../state/priceInputs';
import { priceUIAtom } from '../state/priceUIAtom';
import { PriceInsightsGraph } from './PriceInsightsGraph';
import {
  isPriceInsightLoadingAtom,
  loadPriceInsightActionAtom,
  priceInsightResultAtom,
} from './priceInsightAtoms';
import { priceText } from './priceText';

/** What similar units cost, for an agent who asks. */
export function PriceInsights() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const ui = useAtomValue(priceUIAtom);
  const result = useAtomValue(priceInsightResultAtom);
  const tracking = useAtomValue(priceEventTrackingAtom);
  const isLoading = useAtomValue(isPriceInsightLoadingAtom);
  const validate = useSetAtom(validatePriceActionAtom);
  const load = useSetAtom(loadPriceInsightActionAtom);
  const track = useScreenEventTracker();
  if (!ui.isPriceInsightsVisible) return null;

  function ask() {
    load();
    validate();
    if (!tracking) return;
    track(tracking.event, { ...tracking.priceInsightsPayload, label: 'click_price_insights' });
  }

  const hasFigures = ui.hasOwnInsights;
  return (
    <View style={{ gap: spacing('x4'), marginBottom: spacing('x6') }}>
      <View style={styles.title}>
        <Text typography="label/m" role="heading">
          {t('price_insights')}
        </Text>
        {ui.isPriceInsightsBadgeVisible && hasFigures && !isLoading && (
          <Badge color={ui.percentageDifference > 0 ? 'orange' : 'green'}>
            <Badge.Text>
              {t(ui.percentageDifference > 0 ? 'price_insights_above' : 'price_insights_below', {
                percent: Math.max(1, Math.round(Math.abs(ui.percentageDifference))),
              })}
            </Badge.Text>
          </Badge>
        )}
      </View>
      <Text typography="body/s">{t('price_insights_description')}</Text>
      {isLoading && <PriceInsightsLoadingState />}
      {!isLoading && hasFigures && <Figures />}
      {ui.isPriceInsightsAlertVisible && hasFigures && (
        <Alert color="orange">
          <Alert.Icon />
          <Alert.Layout>
            <Alert.Layout.BodyText numberOfLines={3}>
              {t('price_insights_unit_missing')}
            </Alert.Layout.BodyText>
          </Alert.Layout>
        </Alert>
      )}
      {result?.status === 'failure' && (
        <Text typography="body/xxs" color="text/error/primary">
          {t('price_insights_error')}
        </Text>
      )}
      <Button
        type="secondary"
        loading={isLoading}
        onPress={ask}
        testID="test-price-insights-button"
      >
        <Button.Text>{t(hasFigures ? 'price_insights_again' : 'price_insights_show')}</Button.Text>
      </Button>
    </View>
  );
}

function Figures() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const ui = useAtomValue(priceUIAtom);
  const hasRange = ui.highestTransactedPrice > ui.lowestTransactedPrice;
  const figures = [
    { text: 'price_insights_estimate', price: ui.estimatedPrice },
    { text: 'price_insights_median', price: ui.medianTransactedPrice },
    {
      text: 'price_insights_latest',
      price: ui.latestTransactedPrice,
      date: ui.latestTransactionDate,
    },
    { text: 'price_insights_similar', price: ui.similarListingsMedianPrice },
  ].filter(({ price }) => price > 0);

  if (figures.length === 0) return <PriceInsightsPlaceholder />;
  return (
    <View style={{ gap: spacing('x3') }}>
      {hasRange && <PriceInsightsGraph />}
      {figures.map(({ text, price, date }) => (
        <View key={text} style={styles.title}>
          <Text typography="body/s">{[t(text), date].filter(Boolean).join(', ')}</Text>
          <Text typography="label/m">{priceText(price)}</Text>
        </View>
      ))}
      <SuggestedPrice />
    </View>
  );
}

/** Takes the estimate over as the price of the listing. */
function SuggestedPrice() {
  const t = useStepTexts();
  const { estimatedPrice, priceValue } = useAtomValue(priceUIAtom);
  const setPrice = useSetAtom(setPriceActionAtom);
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.PriceValue,
    fieldKey: ListingEditPermissionsKey.SellingPrice,
  });
  if (!isEditable || !estimatedPrice || estimatedPrice === priceValue) return null;

  function take() {
    // The field would go on showing what was typed.
    Keyboard.dismiss();
    setPrice({ price: String(estimatedPrice), updateToPriceInsights: true });
  }
  return (
    <Button type="secondary" onPress={take}>
      <Button.Text>{t('price_insights_take', { price: priceText(estimatedPrice) })}</Button.Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});

/** There are no figures for the unit. */
const PriceInsightsPlaceholder = () => (
  <View style={{ gap: useTessel().spacing('x3') }}>
    <Image
      source={listingCreationImages.noData}
      contentFit="contain"
      style={priceInsightsPlaceholderStyles.picture}
    />
    <Text typography="body/s" style={priceInsightsPlaceholderStyles.text}>
      {useStepTexts()('price_insights_empty')}
    </Text>
  </View>
);

const priceInsightsPlaceholderStyles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.7043478260869565 },
  text: { textAlign: 'center' },
});

/** Stands in the place of the insights while they load. */
function PriceInsightsLoadingState() {
  const { spacing } = useTessel();
  return (
    <Surface
      testID="test-price-insights-loading"
      borderRadius="medium"
      borderWidth={1}
      borderColor="border/active/primary"
      style={{ padding: spacing('x4'), gap: spacing('x3') }}
    >
      <PriceInsightsItemPlaceholder width="80%" />
      <PriceInsightsItemPlaceholder width="80%" />
      <PriceInsightsItemPlaceholder width="80%" />
      <PriceInsightsItemPlaceholder width="65%" />
      <PriceInsightsItemPlaceholder width="75%" />
    </Surface>
  );
}

function PriceInsightsItemPlaceholder({ width = '50%' }: { width?: DimensionValue }) {
  const { color, spacing } = useTessel();
  return (
    <View
      style={{
        width,
        height: spacing('x4'),
        borderRadius: spacing('x4'),
        backgroundColor: color('fill/neutral/primary'),
      }}
    />
  );
}
