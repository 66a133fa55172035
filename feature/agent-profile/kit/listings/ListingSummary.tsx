import { getListingName } from '@core/services/getListingName';
import type { ListingCard } from '@core/services/marketplace-bff';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

const stylesOf = oncePerTheme(({ spacing, borderRadius }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing('x3') },
    picture: { width: 72, height: 72, borderRadius: borderRadius('small'), overflow: 'hidden' },
    texts: { flex: 1 },
    facts: { flexDirection: 'row' },
    type: { flexShrink: 1 },
  }),
);

/** A listing on one line of a picker. */
export function ListingSummary({ media, price, name, typeText, sizes }: ListingCard) {
  const styles = stylesOf(useTessel());
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <TesselImage src={media?.cover?.V550} aspectRatio="1:1" objectFit="cover" />
      </View>
      <View style={styles.texts}>
        <Text typography="label/s">{price?.pretty}</Text>
        <Text typography="body/xs" numberOfLines={2}>
          {getListingName(name ?? '', { typeText })}
        </Text>
        {/* On a tight line the words give way, never the numbers. */}
        <View style={styles.facts}>
          <Text
            typography="body/xxs"
            color="text/active/secondary"
            numberOfLines={1}
            style={styles.type}
          >
            {typeText}
          </Text>
          <Text typography="body/xxs" color="text/active/secondary">
            {sizes && typeText ? ` · ${sizes}` : sizes}
          </Text>
        </View>
      </View>
    </View>
  );
}
