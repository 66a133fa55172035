import type { MapPoint, MapRegion } from '@platform/map';
import { METERS_PER_DEGREE_LAT, RADIUS_TO_DELTA } from '../constants';

/** What a map shows that has a circle around a point in view. */
export function buildRegion({ latitude, longitude }: MapPoint, radiusMeters: number): MapRegion {
  const delta = (radiusMeters * RADIUS_TO_DELTA) / METERS_PER_DEGREE_LAT;
  return { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta };
}
