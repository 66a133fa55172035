import { Badge } from '@tessel/badge';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfViewer } from './PdfViewer';

/** A PDF file in a frame, with the number of the page that shows. */
export function PagedPdf({ uri }: { uri: string }) {
  const borderColor = useTessel().color('fill/inactive/primary');
  const [page, setPage] = useState(1);
  const [pageCount, setPageCount] = useState<number>();
  return (
    <View>
      <PdfViewer
        source={{ uri, cache: true }}
        currentPage={page}
        onLoadComplete={setPageCount}
        onPageInfoChange={setPage}
        style={[styles.pdf, { borderColor }]}
      />
      {pageCount && (
        <Badge style={styles.badge} testID="pdf-page">
          <Badge.Text>{[page, pageCount].join('/')}</Badge.Text>
        </Badge>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pdf: { height: 380, borderWidth: 1 },
  badge: { alignSelf: 'flex-end', marginTop: -30 },
});
