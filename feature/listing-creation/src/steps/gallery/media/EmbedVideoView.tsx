import { WebView } from '@platform/web-view';
import { memo, useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { embedSourceOf } from './embeds';

interface Props {
  /** The embed code of the video. */
  embedHtml: string;
  id: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows a linked video. */
export const EmbedVideoView = memo(({ embedHtml, id, style }: Props) => {
  const source = useMemo(() => embedSourceOf(embedHtml), [embedHtml]);
  return (
    <WebView
      source={source}
      testID={`test-embed-${id}`}
      style={[styles.video, style]}
      scalesPageToFit
      javaScriptEnabled
      domStorageEnabled
      bounces={false}
      scrollEnabled={false}
      sharedCookiesEnabled={false}
      thirdPartyCookiesEnabled={false}
      mediaPlaybackRequiresUserAction
    />
  );
});
EmbedVideoView.displayName = 'EmbedVideoView';

const styles = StyleSheet.create({
  video: { width: '100%', height: 246, backgroundColor: 'transparent' },
});
