import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { memo } from 'react';
import { View } from 'react-native';
import type { DeviceAlbum } from './fetching/DeviceMediaAsset';
import { ImageProvider } from './ImageProvider';
import { useGalleryStyles } from './useGalleryStyles';

interface AlbumProps {
  id: string;
  album: DeviceAlbum;
  onPress: (album: DeviceAlbum) => void;
}

/** An album of the phone. */
export const Album = memo(({ id, album, onPress }: AlbumProps) => {
  const { albums: styles } = useGalleryStyles();
  const { title, count, coverPhoto } = album;
  return (
    <Touchable
      id={`${id}-cta`}
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={() => onPress(album)}
      style={styles.tile}
    >
      <View {...injectViewId(`${id}-cover-background`)} style={styles.cover}>
        {coverPhoto && (
          <ImageProvider
            {...injectViewId(`${id}-image`)}
            source={{ uri: coverPhoto.path }}
            style={styles.image}
          />
        )}
      </View>
      <Text id={`${id}-title`} type={Text.types.BodyBold2} numberOfLines={1} ellipsizeMode="tail">
        {title}
      </Text>
      {!!count && (
        <Text id={`${id}-count`} type={Text.types.Caption}>
          {count}
        </Text>
      )}
    </Touchable>
  );
});
Album.displayName = 'Album';
