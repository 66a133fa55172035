import { IconDeskora } from '@vd/kit/icon-font';
import { Image } from '@vd/kit/image';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

/** The listing at a glance; its place stays the same with and without a photo. */
export function CoverPhoto({ address }: { address?: string }) {
  const { listingCard } = useTheme();
  return (
    <View style={listingCard.photo}>
      {address ? (
        <Image source={address} recyclingKey={address} style={listingCard.image} />
      ) : (
        <IconDeskora name={IconDeskora.icons.Building} style={listingCard.noPhotoIcon} />
      )}
    </View>
  );
}
