import { View } from 'react-native';
import type { MapCircleProps } from './MapCircle';
import { useMapPlaces } from './MapRegionContext';

export function MapCircle({
  center,
  radius,
  fillColor,
  strokeColor,
  strokeWidth = 1,
  testID,
}: MapCircleProps) {
  const { at, shareOfWidth } = useMapPlaces();
  return (
    <View
      testID={testID}
      style={[
        at(center),
        {
          width: `${200 * shareOfWidth(radius)}%`,
          aspectRatio: 1,
          borderRadius: 9999,
          borderWidth: strokeWidth,
          borderColor: strokeColor,
          backgroundColor: fillColor,
          transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
          pointerEvents: 'none',
        },
      ]}
    />
  );
}
