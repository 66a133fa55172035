import { Circle } from 'react-native-maps';
import type { MapPoint } from './MapView';

export interface MapCircleProps {
  center: MapPoint;
  /** Metres. */
  radius: number;
  fillColor?: string;
  strokeColor?: string;
  strokeWidth?: number;
  testID?: string;
}

export const MapCircle = (props: MapCircleProps) => <Circle {...props} />;
