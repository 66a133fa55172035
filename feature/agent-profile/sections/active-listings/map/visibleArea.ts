import type { MapHandle, MapRegion } from '@platform/map';
import {
  type ActiveListingsFilter,
  cornerOf,
  initialFilter,
  SINGAPORE_CAMERA,
} from '../ActiveListingsFilter';

/** What a map shows, as a filter says it. */
export async function visibleArea(map: MapHandle) {
  const [{ northEast, southWest }, { zoom = SINGAPORE_CAMERA.zoom }] = await Promise.all([
    map.getMapBoundaries(),
    map.getCamera(),
  ]);
  return { sw: cornerOf(southWest), ne: cornerOf(northEast), zoom };
}

const firstRegion = { ...SINGAPORE_CAMERA.center, latitudeDelta: 0.5, longitudeDelta: 0.5 };

/** The area that a filter was last written for. */
export function regionOf({ sw, ne }: ActiveListingsFilter): MapRegion {
  if (sw === initialFilter.sw && ne === initialFilter.ne) return firstRegion;
  const [south = 0, west = 0] = sw.split(',').map(Number);
  const [north = 0, east = 0] = ne.split(',').map(Number);
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: Math.abs(north - south),
    longitudeDelta: Math.abs(east - west),
  };
}
