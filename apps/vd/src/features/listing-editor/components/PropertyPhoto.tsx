/*
 * Draws a photo that fills its tile, along with a delete button that hands the photo back to the
 * caller. It keeps no state, so the tile stays until the owner stops rendering it.
 */
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Image } from '@vd/kit/Image';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';

/**
 * Generic, so that the caller gets its own photo type back. The component itself reads only
 * `V550`.
 */
export interface PropertyPhotoProps<Photo> {
  id?: string;
  photo: Photo;
  onDeletePress: (photo: Photo) => void;
}

/** A photo of a listing, with a button to delete it. */
export function PropertyPhoto<Photo extends { V550?: string }>({
  id,
  photo,
  onDeletePress,
}: PropertyPhotoProps<Photo>) {
  const { propertyPhoto } = useTheme();
  const { formatMessage } = useLocalize();
  // The picture takes the id as it is, and the button adds `-delete-cta`. `cover` fills the frame
  // and crops what doesn't fit.
  return (
    <View style={propertyPhoto.container}>
      <Touchable
        id={id && `${id}-delete-cta`}
        accessibilityLabel={formatMessage({ id: 'kit.delete' })}
        activeOpacity={0.7}
        onPress={() => onDeletePress(photo)}
        style={propertyPhoto.actionContainer}
      >
        <IconDeskora name={IconDeskora.icons.Basket} style={propertyPhoto.icon} />
      </Touchable>
      <Image id={id} source={photo.V550} contentFit="cover" style={propertyPhoto.image} />
    </View>
  );
}
