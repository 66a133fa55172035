import { createContext, useContext } from 'react';
import type { MapPoint, MapRegion } from './MapView';

/** What the browser's map shows at the moment. */
export const MapRegionContext = createContext<MapRegion | null>(null);

const metresPerDegree = 111_320;

/** Where things stand on the browser's map, in per cent of its width and height. */
export function useMapPlaces() {
  const region = useContext(MapRegionContext);
  if (!region) throw new Error('Markers and circles belong into a map.');
  const degreesLong = region.longitudeDelta * Math.cos((region.latitude * Math.PI) / 180);
  return {
    at: ({ latitude, longitude }: MapPoint) =>
      ({
        position: 'absolute',
        left: `${50 + (100 * (longitude - region.longitude)) / region.longitudeDelta}%`,
        top: `${50 - (100 * (latitude - region.latitude)) / region.latitudeDelta}%`,
      }) as const,
    shareOfWidth: (metres: number) => metres / metresPerDegree / degreesLong,
  };
}
