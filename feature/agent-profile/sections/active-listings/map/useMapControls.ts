import type { MapHandle } from '@platform/map';
import {
  MinimizeArrowShrinkOutline,
  MinusSmallOutline,
  PlusAddSmallOutline,
  type TesselIcon,
} from '@tessel/icons';
import { useAtomValue } from 'jotai';
import type { RefObject } from 'react';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { type ActiveListingsFilter, SINGAPORE_CAMERA } from '../ActiveListingsFilter';
import { activeListingClustersActionAtom } from '../activeListingsAtoms';
import { visibleArea } from './visibleArea';

export interface MapControl {
  id: string;
  icon: TesselIcon;
  onPress: () => void;
}

/** Moves a map, and reads the filter for what it shows. The map itself tells when it has moved. */
export function useMapControls(map: RefObject<MapHandle | null>) {
  const navigation = useProfileNavigation();
  const filter = useAtomValue(activeListingClustersActionAtom);

  const getBounds = async (handle: MapHandle): Promise<ActiveListingsFilter> => {
    const area = await visibleArea(handle);
    return { ...filter, ...area, zoom: Math.round(area.zoom) };
  };

  const zoomBy = async (step: number, point?: { lat?: number; lng?: number }) => {
    const camera = await map.current?.getCamera();
    if (!camera) return;
    const { latitude, longitude } = camera.center;
    map.current?.animateCamera({
      ...camera,
      heading: 0,
      pitch: 0,
      zoom: Math.max(1, (camera.zoom ?? SINGAPORE_CAMERA.zoom) + step),
      center: { latitude: point?.lat ?? latitude, longitude: point?.lng ?? longitude },
    });
  };
  const onZoomIn = (point?: { lat?: number; lng?: number }) => zoomBy(1, point);
  const onZoomOut = () => zoomBy(-1);

  const mapControls: MapControl[] = [
    { id: 'minimize', icon: MinimizeArrowShrinkOutline, onPress: () => navigation.goBack() },
    { id: 'zoom-in', icon: PlusAddSmallOutline, onPress: () => onZoomIn() },
    { id: 'zoom-out', icon: MinusSmallOutline, onPress: onZoomOut },
  ];
  return { getBounds, onZoomIn, onZoomOut, mapControls };
}
