import { WebView, type WebViewHandle } from '@platform/web-view';
import { parseJson } from '@vd/shell/utilities/parseJson';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { MRTLine } from '../stores/places/MRT_LINES';
import { drawNetwork } from './drawNetwork';
import { networkPage } from './networkPage';

interface Props {
  lines: readonly MRTLine[];
  selectedIds: readonly string[];
  onToggle: (id: string) => void;
}

/** The network as a page on which stations are tapped. It marks what is selected, wherever that was. */
export function MRTMap({ lines, selectedIds, onToggle }: Props) {
  const page = useRef<WebViewHandle>(null);
  const [html] = useState(() => networkPage(drawNetwork(lines)));
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!isLoaded) return;
    const text = JSON.stringify(selectedIds.join(', '));
    page.current?.injectJavaScript(`document.selectMrtFromNative(${text}); true;`);
  }, [isLoaded, selectedIds]);

  return (
    <WebView
      ref={page}
      source={{ html, baseUrl: '' }}
      originWhitelist={['*']}
      javaScriptEnabled
      bounces={false}
      onLoadEnd={() => setLoaded(true)}
      onMessage={({ nativeEvent }) => {
        const { id } = Object(parseJson(nativeEvent.data));
        if (typeof id === 'string') onToggle(id);
      }}
      style={styles.map}
    />
  );
}

// Some phones draw nothing of a page that is not see-through in the least.
const styles = StyleSheet.create({ map: { flex: 1, opacity: 0.99 } });
