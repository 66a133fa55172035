import { isVideoMedia } from '@feature/agent-profile/media/coverMedia';
import { playingVideoURL } from '@feature/agent-profile/media/videoLinks';
import { Video } from '@platform/video';
import { WebView } from '@platform/web-view';
import { useIsFocused } from '@react-navigation/native';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CoverMedia } from '../../../data/storedForms';

interface Props {
  media: Pick<CoverMedia, 'mediaType' | 'mediaUrl'>;
  referer: string;
  /** Off for one beside the page on show. */
  isShown?: boolean;
  style: StyleProp<ViewStyle>;
}

/** Plays a video while it is on show: an uploaded one, or by the player of its site. */
export function VideoCover({ media, referer, isShown = true, style }: Props) {
  // Beneath another screen it would still be heard.
  const isPlaying = useIsFocused() && isShown;
  const { mediaUrl } = media;
  const linked = useMemo(
    () => ({ uri: playingVideoURL(mediaUrl), headers: { referer } }),
    [mediaUrl, referer],
  );
  return (
    <View style={style}>
      {isVideoMedia(media) ? (
        <Video source={mediaUrl} paused={!isPlaying} controls style={styles.filling} />
      ) : (
        isPlaying && (
          <WebView
            source={linked}
            style={styles.filling}
            javaScriptEnabled
            allowsInlineMediaPlayback
            mediaPlaybackRequiresUserAction={false}
          />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({ filling: { width: '100%', height: '100%' } });
