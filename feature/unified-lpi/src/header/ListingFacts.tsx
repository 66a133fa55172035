import { useTranslate } from '@core/i18n';
import { spaceCurrency } from '@core/i18n/format';
import { Badge } from '@tessel/badge';
import { Image } from '@tessel/image';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import type { LpiListingMeta } from '../data/mapResponseToListingMeta';
import { useUnifiedLPIConfig } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { Specs } from './Specs';

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    card: {
      padding: spacing('x4'),
      gap: spacing('x4'),
      backgroundColor: color('fill/neutral/secondary'),
    },
    texts: { gap: spacing('x1') },
    badges: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2') },
    product: {
      width: spacing('x10'),
      height: spacing('x10'),
      borderRadius: borderRadius('small'),
    },
  }),
);

/** Names the listing, and says what it offers and for how long. */
export function ListingFacts({ listing }: { listing: LpiListingMeta }) {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { adProductImages } = useUnifiedLPIConfig();
  const { title, address, price, propertyTypeText, saleTypeText, daysOnMarket } = listing;
  const types = [propertyTypeText, saleTypeText].filter(Boolean).join(' · ');

  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text typography="label/l">{title}</Text>
        {!!address && (
          <Text typography="body/xs" color="text/active/secondary">
            {address}
          </Text>
        )}
        {!!price && <Text typography="label/m">{spaceCurrency(price)}</Text>}
        {!!types && (
          <Text typography="body/xs" color="text/active/secondary">
            {types}
          </Text>
        )}
      </View>
      <Specs listing={listing} />
      <View style={styles.badges}>
        {daysOnMarket !== undefined && (
          <Badge>
            <Badge.Text>{t('header.days_on_market', { count: daysOnMarket })}</Badge.Text>
          </Badge>
        )}
        {adProductImages.map((image) => (
          <Image key={image} source={image} style={styles.product} />
        ))}
      </View>
    </View>
  );
}
