import { links } from '@platform/links';
import { PdfView, type PdfViewProps } from '@platform/pdf';
import { Spinner } from '@tessel/spinner';
import { useTessel } from '@tessel/theme';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props extends Omit<PdfViewProps, 'source' | 'page' | 'onPageChanged'> {
  source: { uri?: string; cache?: boolean };
  currentPage?: number;
  onPageInfoChange?: (page: number, pageCount: number) => void;
  pdfStyle?: StyleProp<ViewStyle>;
}

/** Shows a PDF file page by page. */
export function PdfViewer({
  source: { uri, cache },
  currentPage = 1,
  onPageInfoChange,
  onLoadComplete,
  pdfStyle,
  ...view
}: Props) {
  const backgroundColor = useTessel().color('fill/static/secondary');
  const pageCount = useRef(1);
  const wasOpened = useRef(false);
  if (!uri) return null;

  return (
    <View style={[styles.frame, { backgroundColor }]}>
      <PdfView
        isPaged
        renderActivityIndicator={() => <Spinner />}
        onPressLink={links.open}
        style={[styles.pages, { backgroundColor }, pdfStyle]}
        {...view}
        source={{ uri, cache }}
        page={currentPage}
        onLoadComplete={(count) => {
          pageCount.current = count;
          onLoadComplete?.(count);
        }}
        onPageChanged={(page) => {
          // The first report only says that the file is open.
          if (wasOpened.current) onPageInfoChange?.(page, pageCount.current);
          wasOpened.current = true;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1 }, pages: { flex: 1 } });
