import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Library from 'react-native-pdf';

export interface PdfViewProps {
  /** `cache` keeps a downloaded file for later showings. */
  source: { uri: string; cache?: boolean };
  /** From 1. */
  page?: number;
  /** Shows one page at a time, turned by swiping sideways. */
  isPaged?: boolean;
  style?: StyleProp<ViewStyle>;
  renderActivityIndicator?: () => ReactElement;
  onLoadComplete?: (pageCount: number) => void;
  onPageChanged?: (page: number, pageCount: number) => void;
  onPressLink?: (address: string) => void;
  onError?: (error: Error) => void;
}

/** Shows a PDF file, by its address on the phone or on the web. */
export const PdfView = ({ isPaged = false, onError, ...props }: PdfViewProps) => (
  <Library
    {...props}
    onError={(error) => onError?.(error)}
    trustAllCerts={false}
    horizontal={isPaged}
    enablePaging={isPaged}
    showsHorizontalScrollIndicator={false}
    enableAntialiasing
    enableAnnotationRendering
    enableDoubleTapZoom
  />
);
