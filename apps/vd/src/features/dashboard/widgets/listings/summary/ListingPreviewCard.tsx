import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Image } from '@vd/kit/Image';
import { StyleSheet, View } from 'react-native';
import { THUMBNAIL_SIZE } from './cardSizes';
import { SummaryCard } from './SummaryCard';
import type { ListingPreview } from './toListingPreview';

interface Props {
  listing: ListingPreview;
  onPress: () => void;
}

/** A listing at a glance. */
export function ListingPreviewCard({ listing, onPress }: Props) {
  const { formatMessage } = useLocalize();
  const { headline, typeText, propertyTypeText, bedrooms, floorArea, price, thumbnailUrl } =
    listing;
  const tags = [typeText, propertyTypeText, floorArea].filter(Boolean);

  return (
    <SummaryCard onPress={onPress}>
      <Surface
        backgroundColor="fill/neutral/primary"
        borderColor="border/active/secondary"
        borderWidth={1}
        borderRadius="small"
        style={styles.thumbnail}
      >
        {thumbnailUrl && <Image source={thumbnailUrl} style={StyleSheet.absoluteFill} />}
      </Surface>
      <View style={styles.information}>
        <Text typography="label/s" numberOfLines={2}>
          {headline}
        </Text>
        <Text typography="body/xxs" color="text/active/secondary" numberOfLines={1}>
          {tags.join('  |  ')}
        </Text>
        <Text typography="caption/s" numberOfLines={1}>
          {[price, bedrooms && formatMessage({ id: 'home.bedrooms' }, { amount: bedrooms })]
            .filter(Boolean)
            .join(' · ')}
        </Text>
      </View>
    </SummaryCard>
  );
}

const styles = StyleSheet.create({
  thumbnail: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, overflow: 'hidden' },
  information: { flex: 1, gap: 4 },
});
