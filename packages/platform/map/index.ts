export { MapCircle, type MapCircleProps } from './MapCircle';
export { MapMarker, type MapMarkerProps } from './MapMarker';
export {
  type MapCamera,
  type MapHandle,
  type MapPoint,
  type MapRegion,
  MapView,
  type MapViewProps,
} from './MapView';
