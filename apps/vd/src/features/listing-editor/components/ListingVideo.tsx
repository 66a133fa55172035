/*
 * Draws a video tile with its picture, a delete button, and either a progress bar or a video icon.
 * The view is generic over its item and is wrapped in `observer`, so a change to an observable
 * item redraws the tile without new props.
 */
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Image } from '@vd/kit/Image';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { TesselProgressBar } from '@vd/kit/TesselProgressBar';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/**
 * The two fields are independent: the picture depends on `thumb` alone, and the bar on `progress`
 * alone. A progress of 0 still shows the bar, since only undefined means that nothing is being
 * uploaded.
 */
interface VideoItem {
  /** A small picture of what has been uploaded. */
  thumb?: string;
  /** Of an upload, in per cent. */
  progress?: number;
}

export interface ListingVideoProps<Item extends VideoItem> {
  id?: string;
  data: Item;
  /**
   * Gets back the very object passed as `data`, so a caller can find it in its list by identity.
   */
  onDeletePress: (item: Item) => void;
}

function ListingVideoView<Item extends VideoItem>({
  id,
  data,
  onDeletePress,
}: ListingVideoProps<Item>) {
  const { listingVideo } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={listingVideo.container}>
      {!!data.thumb && <Image id={id} source={data.thumb} style={listingVideo.image} />}
      {data.progress === undefined ? (
        <IconDeskora name={IconDeskora.icons.Video} style={listingVideo.playIcon} />
      ) : (
        <View style={listingVideo.progress}>
          <TesselProgressBar percentage={data.progress} />
        </View>
      )}
      <Touchable
        id={id && `${id}-delete-cta`}
        accessibilityLabel={formatMessage({ id: 'kit.delete' })}
        hitSlop={8}
        onPress={() => onDeletePress(data)}
        style={listingVideo.deleteButton}
      >
        <IconDeskora name={IconDeskora.icons.Basket} style={listingVideo.deleteIcon} />
      </Touchable>
    </View>
  );
}
// Set on the inner function, as that is the component which `observer` wraps.
ListingVideoView.displayName = 'ListingVideo';

/** A video or a tour of a listing, or one that is still being uploaded. */
export const ListingVideo = observer(ListingVideoView);
