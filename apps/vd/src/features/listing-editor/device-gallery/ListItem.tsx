/*
 * Draws one tile of the gallery: a touchable picture, with the playing time over a video and a
 * check mark over a chosen item. The tile holds no selection of its own; it passes its item to the
 * handlers and waits for isSelected to come back from the parent. Its memo check compares only
 * that flag and the two handlers, so the parent must pass the same functions from render to
 * render, or each tile is drawn again.
 */
import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { memo } from 'react';
import { View } from 'react-native';
import { type DeviceMediaAsset, isVideo } from './fetching/DeviceMediaAsset';
import { ImageProvider } from './ImageProvider';
import { useGalleryStyles } from './useGalleryStyles';

interface ListItemProps {
  /**
   * Start of the view ids within the tile: "x" gives "x-cta", "x-image" and so on.
   */
  id: string;
  /**
   * Not part of the memo check: a new object here does not redraw the tile unless a compared prop
   * changes too.
   */
  item: DeviceMediaAsset;
  isSelected: boolean;
  onPress?: (item: DeviceMediaAsset) => void;
  onLongPres?: (item: DeviceMediaAsset) => void;
}

/** As 1:5 for a minute and five seconds. */
export const durationFormatter = (seconds = 0) =>
  `${Math.floor(seconds / 60)}:${Math.round(seconds % 60)}`;

/** A photo or video of an album. One instance stays with one item, so that pictures aren't redrawn. */
export const ListItem = memo(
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
