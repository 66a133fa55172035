import { BuildProfile } from '@core/env';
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

/** Where the maps of a market begin. */
const homeRegion: MapRegion = BuildProfile.select({
  singapore: { ...SINGAPORE_CAMERA.center, latitudeDelta: 0.5, longitudeDelta: 0.5 },
  thailand: { latitude: 13, longitude: 101.5, latitudeDelta: 16, longitudeDelta: 9 },
  default: { latitude: 4, longitude: 109.5, latitudeDelta: 8, longitudeDelta: 21 },
});

function areaOf({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const corner = (side: 1 | -1) =>
    cornerOf({
      latitude: latitude + (side * latitudeDelta) / 2,
      longitude: longitude + (side * longitudeDelta) / 2,
    });
  return { sw: corner(-1), ne: corner(1) };
}

/** The whole market, where the first filter, which lies around Singapore, leaves some of it out. */
export const homeArea = BuildProfile.select({ singapore: undefined, default: areaOf(homeRegion) });

/** Whether a filter leaves out what lies outside of a map. */
export const isWithinMap = ({ sw, ne }: ActiveListingsFilter) =>
  [initialFilter, homeArea].every((whole) => sw !== whole?.sw || ne !== whole?.ne);

/** The area that a filter was last written for. */
export function regionOf({ sw, ne }: ActiveListingsFilter): MapRegion {
  if (sw === initialFilter.sw && ne === initialFilter.ne) return homeRegion;
  const [south = 0, west = 0] = sw.split(',').map(Number);
  const [north = 0, east = 0] = ne.split(',').map(Number);
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: Math.abs(north - south),
    longitudeDelta: Math.abs(east - west),
  };
}
