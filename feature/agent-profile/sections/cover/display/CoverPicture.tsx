import { TesselImage } from '@tessel/image';
import { Surface } from '@tessel/surface';
import { StyleSheet, View } from 'react-native';
import type { CoverMedia } from '../../../data/storedForms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { isVideoMedia } from '../media/coverMedia';
import { coverSize } from './coverSize';
import { VideoControl } from './VideoControl';

interface Props {
  media: CoverMedia;
  width: number;
  onPress: () => void;
}

/** A photo, or the still image of a video under its play control. */
export function CoverPicture({ media, width, onPress }: Props) {
  const translate = useAgentsTranslation();
  const isVideo = isVideoMedia(media);
  const picture = isVideo ? media.thumbnail : media.mediaUrl;
  const size = coverSize(width);
  return (
    <Surface.Pressable
      onPress={onPress}
      accessibilityLabel={translate(isVideo ? 'cover_video' : 'cover_photo')}
      style={[styles.cover, size]}
    >
      {picture ? (
        <TesselImage
          id={String(media.mediaId)}
          src={picture}
          aspectRatio="unset"
          objectFit="cover"
          style={size}
        />
      ) : (
        <View style={size} />
      )}
      {isVideo && (
        <View style={styles.control}>
          <VideoControl isPaused onPlayPress={onPress} />
        </View>
      )}
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  cover: { flexDirection: 'row', backgroundColor: '#0E2638' },
  control: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
