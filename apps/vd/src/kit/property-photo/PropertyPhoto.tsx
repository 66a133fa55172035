import { IconDeskora } from '@vd/kit/icon-font';
import { Image } from '@vd/kit/image';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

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
