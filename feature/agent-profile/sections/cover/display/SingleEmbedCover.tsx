import { WebView } from '@platform/web-view';
import { useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CoverMedia } from '../../../data/storedForms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { videoURL } from '../media/videoLinks';
import { coverSize } from './coverSize';

interface Props {
  media: CoverMedia;
  width: number;
  /** The page for which the video is shown; some sites ask for it. */
  referer: string;
  onPress: () => void;
}

/** A video of another site. It does not play here: a press anywhere opens it. */
export function SingleEmbedCover({ media: { mediaUrl }, width, referer, onPress }: Props) {
  const translate = useAgentsTranslation();
  const source = useMemo(
    () => ({ uri: videoURL(mediaUrl), headers: { referer } }),
    [mediaUrl, referer],
  );
  const size = coverSize(width);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('cover_video')}
      onPress={onPress}
      style={[styles.cover, size]}
    >
      <View style={[size, styles.untouched]}>
        {URL.canParse(source.uri) && (
          <WebView
            source={source}
            style={size}
            javaScriptEnabled
            mediaPlaybackRequiresUserAction
            cacheEnabled
            domStorageEnabled={false}
            scrollEnabled={false}
            bounces={false}
          />
        )}
      </View>
      <View style={styles.veil} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cover: { flexDirection: 'row', backgroundColor: '#0E2638' },
  untouched: { pointerEvents: 'none' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#0000001A' },
});
