import { IconDeskora } from '@vd/kit/icon-font';
import { Image } from '@vd/kit/image';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';

import { memo } from 'react';
import { View } from 'react-native';
import type { ListingMediaItem } from '../../document/ListingDocument';
import { useLibraryStyles } from './useLibraryStyles';

interface MediaItemProps<Photo> {
  id: string;
  data: Photo;
  onImagePress: (photo: Photo) => void;
  isSelected?: boolean;
}

function MediaItemView<Photo extends ListingMediaItem>({
  id,
  data,
  onImagePress,
  isSelected = false,
}: MediaItemProps<Photo>) {
  const { photo } = useLibraryStyles();
  const { formatMessage } = useLocalize();
  return (
    <Touchable
      id={`${id}-cta`}
      role="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={data.caption || formatMessage({ id: 'edit_listing.media_photo' })}
      activeOpacity={0.6}
      onPress={() => onImagePress(data)}
      style={photo.container}
    >
      <Image id={`${id}-image`} source={data.V550 ?? data.url} style={photo.image} />
      {isSelected && (
        <View style={photo.overlay}>
          <IconDeskora
            id={`${id}-check-icon`}
            name={IconDeskora.icons.CheckOutlined}
            style={photo.selectedIcon}
          />
        </View>
      )}
    </Touchable>
  );
}

/** A photo that can be chosen. */
export const MediaItem = memo(MediaItemView) as typeof MediaItemView;
