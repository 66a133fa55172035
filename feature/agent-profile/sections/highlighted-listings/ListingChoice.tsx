import type { ListingCard } from '@core/services/marketplace-bff';
import { TesselImage } from '@tessel/image';
import { Checkbox } from '@tessel/selection';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface Props {
  listing: ListingCard;
  isChosen: boolean;
  onToggle: () => void;
}

const stylesOf = oncePerTheme(({ spacing, borderRadius }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing('x3') },
    picture: { width: 72, height: 72, borderRadius: borderRadius('small'), overflow: 'hidden' },
    texts: { flex: 1 },
    checkbox: { paddingHorizontal: 0 },
  }),
);

export function ListingChoice({ listing, isChosen, onToggle }: Props) {
  const styles = stylesOf(useTessel());
  const { id, media, price, name, fullAddress } = listing;
  return (
    <Checkbox
      checked={isChosen}
      onCheckedChange={onToggle}
      aria-label={name}
      testID={`checkbox-${id}`}
      style={styles.checkbox}
    >
      <View style={styles.row}>
        <View style={styles.picture}>
          <TesselImage src={media?.cover?.V550} aspectRatio="1:1" objectFit="cover" />
        </View>
        <View style={styles.texts}>
          <Text typography="label/s">{price?.pretty}</Text>
          <Text typography="body/xs" numberOfLines={1}>
            {name}
          </Text>
          <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
            {fullAddress}
          </Text>
        </View>
      </View>
    </Checkbox>
  );
}
