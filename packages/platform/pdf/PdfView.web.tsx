import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { PdfViewProps } from './PdfView';

/** Counts the pages that a file declares in the clear; files that hide them count as one page. */
const pagesOf = (content: string) => content.match(/\/Type\s*\/Page\b/g)?.length ?? 1;

/** The browser's own viewer, which keeps its page turns to itself. */
export function PdfView({ source, page = 1, style, onLoadComplete, onError }: PdfViewProps) {
  const load = useEffectEvent(async () => {
    try {
      const response = await fetch(source.uri);
      if (!response.ok) throw new Error(`The file answered ${response.status}`);
      onLoadComplete?.(pagesOf(await response.text()));
    } catch (error) {
      onError?.(error as Error);
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another file
  useEffect(() => {
    load();
  }, [source.uri]);

  return (
    <View style={style}>
      <iframe
        title="PDF"
        src={`${source.uri.replace(/#.*/, '')}#page=${page}`}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}
