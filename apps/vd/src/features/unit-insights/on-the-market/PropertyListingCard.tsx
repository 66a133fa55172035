import { links } from '@platform/links';
import { Badge } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { BathOutline, BedOutline, ImagesOutline } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Platform } from '@vd/shell/theme';
import { StyleSheet, View } from 'react-native';
import type { PropertyListing } from '../store/records';

type Props = Pick<
  PropertyListing,
  | 'title'
  | 'address'
  | 'price'
  | 'bedrooms'
  | 'bathrooms'
  | 'imageUrl'
  | 'unitUrl'
  | 'propertyTypes'
>;

/** A listing on the market. A press shows it on the portal. */
export function PropertyListingCard({
  title,
  address,
  price,
  bedrooms,
  bathrooms,
  imageUrl,
  unitUrl,
  propertyTypes,
}: Props) {
  const { spacing } = useTessel();
  const { deviceWidth } = Platform;
  const picture = { width: 0.6 * deviceWidth, height: 0.4 * deviceWidth };
  const rooms = [
    { room: 'bed', icon: BedOutline, count: bedrooms },
    { room: 'bath', icon: BathOutline, count: bathrooms },
  ].filter(({ count }) => count > 0);
  return (
    <Surface.Pressable
      role="link"
      disabled={!unitUrl}
      onPress={() => links.open(unitUrl)}
      backgroundColor="fill/neutral/secondary"
      elevation="soft/down/small"
      borderRadius="medium"
      style={[styles.card, { width: picture.width, height: 2 * picture.height }]}
    >
      {imageUrl ? (
        <TesselImage src={imageUrl} aspectRatio="unset" objectFit="cover" style={picture} />
      ) : (
        <Surface backgroundColor="fill/static/secondary" style={[picture, styles.centred]}>
          <Icon icon={ImagesOutline} color="icon/static/primary" />
        </Surface>
      )}
      <View style={{ gap: spacing('x1'), padding: spacing('x3') }}>
        <Text typography="label/m" numberOfLines={1}>
          {price}
        </Text>
        <Text typography="label/s" numberOfLines={1}>
          {title}
        </Text>
        <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
          {address}
        </Text>
        <View style={[styles.row, { gap: spacing('x3') }]}>
          {rooms.map(({ room, icon, count }) => (
            <View key={room} style={[styles.row, { gap: spacing('x1') }]}>
              <Icon icon={icon} width={16} height={16} />
              <Text typography="body/xs">{count}</Text>
            </View>
          ))}
          {propertyTypes.slice(0, 1).map((type) => (
            <Badge key={type} type="secondary" style={styles.tag}>
              <Badge.Text numberOfLines={1}>{type}</Badge.Text>
            </Badge>
          ))}
        </View>
      </View>
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  tag: { flexShrink: 1 },
});
