import { useAppStateUtils } from '@core/lifecycle';
import { useScreenEnd } from '@core/navigation';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { Icons } from '@vd/base/constants/Icons';
import { MediaClass } from '@vd/base/constants/mediaCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { BackButton } from '@vd/kit/headers/BackButton';
import { HeaderRightButton } from '@vd/kit/headers/HeaderRightButton';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo, useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import {
  type DeviceMediaAsset,
  isVideo,
  type MediaSections,
  selectionOf,
} from './fetching/DeviceMediaAsset';
import { useFetchMedia } from './fetching/useFetchMedia';
import { GalleryMessage } from './GalleryMessage';
import type { GalleryParams } from './GalleryParams';
import { DEFAULT_MEDIA_TYPE, MULTISELECT_TITLE_MAP } from './galleryTitles';
import { ImageProvider } from './ImageProvider';
import { useCommon } from './useCommon';
import { useGalleryStyles } from './useGalleryStyles';
import { useLimitAlert } from './useLimitAlert';
import { type Choice, useSelection } from './useSelection';

/** Fills the screen three times over. */
const PAGE = 60;

type Row = { key: string; title: string } | { key: string; row: DeviceMediaAsset[] };

/** The most recent section first, each with its title above its rows. */
const rowsOf = (sections: MediaSections): Row[] =>
  [...sections]
    .sort(([, [one]], [, [other]]) => orderOf(one) - orderOf(other))
    .flatMap(([title, rows]) => [
      { key: title, title },
      ...rows.map((row) => ({ key: `${row[0]?.id}`, row })),
    ]);
const orderOf = ([asset]: DeviceMediaAsset[] = []) => asset?.section?.order ?? 0;

const typeOf = (item: Row) => ('row' in item ? 'row' : 'title');
const keyOf = ({ key }: Row) => key;

/** The media of one album. A touch takes one of them, a long touch begins to choose several. */
export function GalleryScreen({ route: { params } }: { route: { params: GalleryParams } }) {
  const { album, mediaType = DEFAULT_MEDIA_TYPE, isLimitedAccess, onAddPress } = params;
  const { mediaClass = MediaClass.UploadedPhoto, limit = Infinity, currentlyUploaded = 0 } = params;
  const { media: styles } = useGalleryStyles();
  const content = useScreenEnd();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { mediaSections, paginationInfo, fetchMedia, refreshMedia } = useFetchMedia();
  const { renderLimitedAccess } = useCommon();
  const [isLoading, setIsLoading] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const showLimit = useLimitAlert(mediaClass, currentlyUploaded);
  const choice = useSelection(limit - currentlyUploaded, showLimit);
  const { isMultiselectMode, selection, toggle } = choice;
  useGalleryHeader({ title: album.title, mediaClass, choice, onAddPress });

  const options = { mediaType, album };
  const fetchPage = () => {
    if (!paginationInfo.hasNext) return;
    setIsLoading(true);
    fetchMedia({
      ...options,
      amount: PAGE,
      paginationInfo,
      onLoadEnd: () => setIsLoading(false),
    });
  };
  const refresh = () => {
    setIsRefreshing(true);
    refreshMedia({ ...options, amount: PAGE, onLoadEnd: () => setIsRefreshing(false) });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page, once
  useEffect(fetchPage, []);
  useAppStateUtils(refresh);

  const press = useCallback(
    (item: DeviceMediaAsset) => {
      if (isMultiselectMode) toggle(item);
      else if (limit - currentlyUploaded <= 0) showLimit();
      else onAddPress?.(selectionOf([item]), navigation, false);
    },
    [isMultiselectMode, toggle, limit, currentlyUploaded, showLimit, onAddPress, navigation],
  );

  const rows = useMemo(() => rowsOf(mediaSections), [mediaSections]);
  if (rows.length === 0 && !isLoading) {
    const message = paginationInfo.hasNext ? 'media_gallery_failed' : 'media_gallery_empty';
    return <GalleryMessage message={`edit_listing.${message}`} onRetry={refresh} />;
  }
  return (
    <View style={styles.container}>
      {renderLimitedAccess(isLimitedAccess, refresh)}
      <FlashList
        data={rows}
        extraData={[selection, press]}
        keyExtractor={keyOf}
        contentContainerStyle={content}
        getItemType={typeOf}
        refreshing={isRefreshing}
        onRefresh={refresh}
        onEndReached={() => {
          if (!isLoading) fetchPage();
        }}
        ListFooterComponent={isLoading ? <Loader size="large" style={styles.loader} /> : null}
        renderItem={({ item }) =>
          'title' in item ? (
            <Text type={Text.types.BodyBold2} role="heading" style={styles.sectionTitle}>
              {item.title}
            </Text>
          ) : (
            <View style={styles.row}>
              {item.row.map((asset) => (
                <ListItem
                  key={asset.id}
                  id="gallery-item"
                  item={asset}
                  isSelected={selection.has(asset.id)}
                  onPress={press}
                  onLongPres={toggle}
                />
              ))}
            </View>
          )
        }
      />
    </View>
  );
}

interface GalleryHeader extends Pick<GalleryParams, 'onAddPress'> {
  title: string;
  mediaClass: MediaClass;
  choice: Choice;
}

/** The header shows the album, or how far the choice of several media has come. */
function useGalleryHeader({ title, mediaClass, choice, onAddPress }: GalleryHeader) {
  const { isMultiselectMode, selection, begin, leave } = choice;
  const styles = useGalleryStyles();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [isConfirmed, setIsConfirmed] = useState(false);

  // The choice is handed over once: neither the next touch nor the next choice goes by itself.
  useEffect(() => {
    if (!isMultiselectMode) setIsConfirmed(false);
    if (!isConfirmed || !isMultiselectMode) return;
    const handingOver = setTimeout(() => {
      setIsConfirmed(false);
      onAddPress?.(selection, navigation, false);
    }, 100);
    return () => clearTimeout(handingOver);
  }, [isConfirmed, isMultiselectMode, onAddPress, selection, navigation]);

  useLayoutEffect(() => {
    if (!isMultiselectMode) {
      return navigation.setOptions({
        headerLeft: undefined,
        headerTitle: title || ' ',
        headerRight: () => (
          <HeaderRightButton
            id="multiselect-checkbox"
            icon={Icons.MultiselectCheckbox}
            onPress={begin}
          />
        ),
      });
    }
    const amount = selection.size;
    navigation.setOptions({
      headerLeft: () => <BackButton id="close-button" icon={Icons.Close} onPress={leave} />,
      headerTitle: amount
        ? formatMessage({ id: 'edit_listing.media_gallery_multiselect_selected_title' }, { amount })
        : () => (
            <Text role="heading" numberOfLines={1} style={styles.media.multiselectTitle}>
              {formatMessage({ id: MULTISELECT_TITLE_MAP[mediaClass] })}
            </Text>
          ),
      headerRight: amount
        ? () => (
            <HeaderRightButton
              id="ok-button"
              title={formatMessage({ id: 'common.ok' })}
              onPress={() => setIsConfirmed(true)}
            />
          )
        : undefined,
    });
  }, [
    navigation,
    isMultiselectMode,
    selection,
    title,
    mediaClass,
    begin,
    leave,
    formatMessage,
    styles,
  ]);
}

interface ListItemProps {
  id: string;
  item: DeviceMediaAsset;
  isSelected: boolean;
  onPress?: (item: DeviceMediaAsset) => void;
  onLongPres?: (item: DeviceMediaAsset) => void;
}

/** As 1:5 for a minute and five seconds. */
const durationFormatter = (seconds = 0) =>
  `${Math.floor(seconds / 60)}:${Math.round(seconds % 60)}`;

/** A photo or video of an album. One instance stays with one item, so that pictures aren't redrawn. */
const ListItem = memo(
  ({ id, item, isSelected, onPress, onLongPres }: ListItemProps) => {
    const { media: styles } = useGalleryStyles();
    const { formatMessage } = useLocalize();
    const kind = isVideo(item) ? 'edit_listing.media_video' : 'edit_listing.media_photo';
    return (
      <Touchable
        id={`${id}-cta`}
        accessibilityRole="imagebutton"
        accessibilityLabel={formatMessage({ id: kind })}
        accessibilityState={{ selected: isSelected }}
        onPress={() => onPress?.(item)}
        onLongPress={() => onLongPres?.(item)}
        style={styles.item}
      >
        <ImageProvider
          {...injectViewId(`${id}-image`)}
          source={{ uri: item.path }}
          style={styles.image}
        />
        {isVideo(item) && (
          <View style={styles.duration}>
            <Text
              id={`${id}-duration-title`}
              type={Text.types.BodyRegular3}
              style={styles.durationTitle}
            >
              {durationFormatter(item.playableDuration)}
            </Text>
          </View>
        )}
        {isSelected && (
          <View style={styles.selectedOverlay}>
            <IconDeskora
              {...injectViewId(`${id}-check-icon`)}
              name={IconDeskora.icons.CheckOutlined}
              style={styles.selectedIcon}
            />
          </View>
        )}
      </Touchable>
    );
  },
  (last, next) =>
    last.isSelected === next.isSelected &&
    last.onPress === next.onPress &&
    last.onLongPres === next.onLongPres,
);
ListItem.displayName = 'ListItem';
