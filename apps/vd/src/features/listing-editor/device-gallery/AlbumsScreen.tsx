import { useAppStateUtils } from '@core/lifecycle';
import { useScreenEnd } from '@core/navigation';
import { photos } from '@platform/photos';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { MEDIA_GALLERY } from '@vd/base/navigation/routes';
import { Colors } from '@vd/base/theme/Colors';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { injectViewId } from '@vd/kit/injectViewId';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { memo, useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { type DeviceAlbum, pickedAsset, selectionOf } from './fetching/DeviceMediaAsset';
import { useFetchMedia } from './fetching/useFetchMedia';
import { GalleryMessage } from './GalleryMessage';
import type { AlbumsParams, GalleryParams } from './GalleryParams';
import { DEFAULT_MEDIA_TYPE } from './galleryTitles';
import { ImageProvider } from './ImageProvider';
import { useCommon } from './useCommon';
import { useGalleryStyles } from './useGalleryStyles';

const layoutFlag = `mobile-new-${Platform.OS === 'ios' ? 'ios' : 'android'}-gallery-logic`;

/** The albums of the phone. The agent chooses media from one of them. */
export const AlbumsScreen = observer(({ route }: { route: { params?: AlbumsParams } }) => {
  const { mediaType = DEFAULT_MEDIA_TYPE, isLimitedAccess = false, ...params } = route.params ?? {};
  const { onAddPress } = params;
  const { albums: styles } = useGalleryStyles();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isShownAsItArrives = !!useStore().features.data[layoutFlag];
  const { albums, fetchAlbums } = useFetchMedia();
  const { renderLimitedAccess } = useCommon();
  const [isLoading, setIsLoading] = useState(true);

  const load = useCallback(() => {
    setIsLoading(true);
    return fetchAlbums({
      mediaType,
      includeCoverPhoto: true,
      includeAllAlbum: true,
      chunkSize: 5,
      onLoadEnd: () => setIsLoading(false),
    });
  }, [fetchAlbums, mediaType]);

  useEffect(() => {
    load();
  }, [load]);
  // The agent may have let the app see more photos meanwhile.
  useAppStateUtils(() => {
    if (isLimitedAccess) load();
  });

  useLayoutEffect(() => {
    const pickOne = async () => {
      const [picked] = await photos.pick().catch(() => []);
      if (picked) onAddPress?.(selectionOf([pickedAsset(picked, 'image')]), navigation, false);
    };
    navigation.setOptions({
      headerRight: () => (
        <Button
          id="home-create-listing"
          type={Button.types.Textonly}
          accessibilityLabel={formatMessage({ id: 'common.add' })}
          icon={{ name: Icons.Plus, style: { color: Colors.brandRed } }}
          onPress={pickOne}
        />
      ),
    });
  }, [navigation, onAddPress, formatMessage]);

  const open = useCallback(
    (album: DeviceAlbum) => {
      const gallery: GalleryParams = { ...route.params, mediaType, isLimitedAccess, album };
      navigation.navigate(MEDIA_GALLERY, gallery);
    },
    [navigation, route.params, mediaType, isLimitedAccess],
  );

  const isListShown = isShownAsItArrives || !isLoading;
  return (
    <ScrollView style={styles.container} contentContainerStyle={useScreenEnd(styles.content)}>
      {renderLimitedAccess(isLimitedAccess, load)}
      {isListShown && (
        <View style={styles.tiles}>
          {albums.map((album) => (
            <Album
              key={album.id ?? album.title}
              id={`album-${album.title}`}
              album={album}
              onPress={open}
            />
          ))}
        </View>
      )}
      {isLoading && <Loader id="albums-loader" size="large" />}
      {!isLoading && albums.length === 0 && (
        <GalleryMessage message="edit_listing.media_gallery_no_albums" onRetry={load} />
      )}
    </ScrollView>
  );
});

interface AlbumProps {
  id: string;
  album: DeviceAlbum;
  onPress: (album: DeviceAlbum) => void;
}

/** An album of the phone. */
const Album = memo(({ id, album, onPress }: AlbumProps) => {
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
