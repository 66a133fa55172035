import { Image, Pressable } from 'react-native';
import type { MapMarkerProps } from './MapMarker';
import { useMapPlaces } from './MapRegionContext';

export function MapMarker({
  coordinate,
  anchor = { x: 0.5, y: 1 },
  zIndex,
  image,
  children,
  tracksViewChanges,
  ...props
}: MapMarkerProps) {
  const place = useMapPlaces().at(coordinate);
  const shift = { translateX: `${-100 * anchor.x}%`, translateY: `${-100 * anchor.y}%` } as const;
  return (
    <Pressable
      {...props}
      style={[
        place,
        { zIndex, transform: [{ translateX: shift.translateX }, { translateY: shift.translateY }] },
      ]}
    >
      {image && <Image source={image} style={{ width: 32, height: 32 }} />}
      {children}
    </Pressable>
  );
}
