import { type Ref, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';

export const PROVIDER_GOOGLE = 'google';
export const Marker = View;
export const Circle = View;

const center = { latitude: 0, longitude: 0 };

export default function MapView({ ref, ...props }: ViewProps & { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({
    animateToRegion: jest.fn(),
    animateCamera: jest.fn(),
    getCamera: async () => ({ center, heading: 0, pitch: 0, zoom: 10 }),
    getMapBoundaries: async () => ({ northEast: center, southWest: center }),
  }));
  return <View {...props} />;
}
