import type { MapCamera, MapPoint } from '@platform/map';

/** Which of the agent's listings are shown. Each member is a parameter of the request. */
export type ActiveListingsFilter = {
  listingType: 'sale' | 'rent';
  isCommercial: boolean;
  /** The corners of the area: latitude, a comma, longitude. */
  sw: string;
  ne: string;
  zoom: number;
  regionCode?: string;
};

export const SINGAPORE_CAMERA = {
  zoom: 10,
  center: { latitude: 1.38, longitude: 103.8 },
  heading: 0,
  pitch: 0,
} satisfies MapCamera;

/** The area around a camera: half its zoom, in degrees, to each side. */
function boundsAround({ zoom, center }: typeof SINGAPORE_CAMERA) {
  const extent = zoom / 2;
  const wrap = (longitude: number) => ((longitude + 180) % 360) - 180;
  return {
    northEast: {
      latitude: Math.min(90, center.latitude + extent),
      longitude: wrap(center.longitude + extent),
    },
    southWest: {
      latitude: Math.max(-90, center.latitude - extent),
      longitude: wrap(center.longitude - extent),
    },
  };
}
export const SINGAPORE_BOUNDS = boundsAround(SINGAPORE_CAMERA);

export const cornerOf = ({ latitude, longitude }: MapPoint) => `${latitude},${longitude}`;

export const initialFilter: ActiveListingsFilter = {
  listingType: 'sale',
  isCommercial: false,
  sw: cornerOf(SINGAPORE_BOUNDS.southWest),
  ne: cornerOf(SINGAPORE_BOUNDS.northEast),
  zoom: SINGAPORE_CAMERA.zoom,
};

/** A region counts whole, wherever a map was left. */
export function inRegion(filter: ActiveListingsFilter, regionCode: string): ActiveListingsFilter {
  const { sw, ne, zoom } = initialFilter;
  return { ...filter, sw, ne, zoom, regionCode };
}
