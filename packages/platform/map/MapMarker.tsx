import type { ReactNode } from 'react';
import type { ImageRequireSource, ImageURISource, ViewProps } from 'react-native';
import { Marker } from 'react-native-maps';
import type { MapPoint } from './MapView';

export interface MapMarkerProps
  extends Pick<ViewProps, 'accessibilityLabel' | 'accessibilityRole' | 'testID'> {
  coordinate: MapPoint;
  /** The point of the drawing that stands on the coordinate, from 0 at the left and top to 1. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  /** Whether the map redraws the content with each change; costly with many markers. */
  tracksViewChanges?: boolean;
  onPress?: () => void;
  image?: ImageURISource | ImageRequireSource;
  children?: ReactNode;
}

export const MapMarker = (props: MapMarkerProps) => <Marker {...props} />;
