import { Image } from '@vd/kit/Image';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { View } from 'react-native';
import { useCardStyles } from './styles';

/** The listing at a glance; its place stays the same with and without a photo. */
export function CoverPhoto({ address }: { address?: string }) {
  const { listingCard } = useCardStyles();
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
