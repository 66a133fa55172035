import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { MapRegionContext } from './MapRegionContext';
import type { MapRegion, MapViewProps } from './MapView';

const wholeWorld: MapRegion = {
  latitude: 0,
  longitude: 0,
  latitudeDelta: 180,
  longitudeDelta: 360,
};

/** At zoom 0 the whole world is one tile wide. */
const tileWidth = 256;

/** A plain ground without streets, on which markers and circles stand where they belong. */
export function MapView({
  ref,
  initialRegion = wholeWorld,
  region: given,
  onMapReady,
  onPress,
  onRegionChangeComplete,
  scrollEnabled = true,
  style,
  testID,
  children,
}: MapViewProps) {
  const [region, setRegion] = useState(given ?? initialRegion);
  const size = useRef({ width: tileWidth, height: tileWidth });
  const dragged = useRef({ x: 0, y: 0, region });

  const givenKey = JSON.stringify(given);
  const [followedKey, setFollowedKey] = useState(givenKey);
  if (given && givenKey !== followedKey) {
    setFollowedKey(givenKey);
    setRegion(given);
  }

  const ready = useEffectEvent(() => onMapReady?.());
  useEffect(() => {
    ready();
  }, []);

  // Whoever hears of a move may ask at once, before it is drawn, what the map shows.
  const shown = useRef(region);
  useLayoutEffect(() => {
    shown.current = region;
  }, [region]);

  function move(next: MapRegion) {
    shown.current = next;
    setRegion(next);
    onRegionChangeComplete?.(next);
  }

  const currentZoom = () =>
    Math.log2((360 * size.current.width) / tileWidth / shown.current.longitudeDelta);

  useImperativeHandle(ref, () => ({
    animateToRegion: move,
    animateCamera({ center = shown.current, zoom = currentZoom() }) {
      const scale = 2 ** (currentZoom() - zoom);
      const { latitude, longitude } = center;
      const latitudeDelta = shown.current.latitudeDelta * scale;
      const longitudeDelta = shown.current.longitudeDelta * scale;
      move({ latitude, longitude, latitudeDelta, longitudeDelta });
    },
    getCamera: async () => ({
      center: { latitude: shown.current.latitude, longitude: shown.current.longitude },
      heading: 0,
      pitch: 0,
      zoom: currentZoom(),
    }),
    async getMapBoundaries() {
      const { latitude, longitude, latitudeDelta, longitudeDelta } = shown.current;
      const corner = (side: 1 | -1) => ({
        latitude: latitude + (side * latitudeDelta) / 2,
        longitude: longitude + (side * longitudeDelta) / 2,
      });
      return { northEast: corner(1), southWest: corner(-1) };
    },
  }));

  function drag({ nativeEvent }: GestureResponderEvent) {
    const start = dragged.current;
    setRegion({
      ...start.region,
      latitude:
        start.region.latitude +
        ((nativeEvent.pageY - start.y) / size.current.height) * region.latitudeDelta,
      longitude:
        start.region.longitude -
        ((nativeEvent.pageX - start.x) / size.current.width) * region.longitudeDelta,
    });
  }

  return (
    <View
      testID={testID}
      style={[{ overflow: 'hidden', backgroundColor: '#E4ECEF' }, style]}
      onLayout={({ nativeEvent }) => {
        size.current = nativeEvent.layout;
      }}
      onStartShouldSetResponder={() => scrollEnabled}
      onResponderGrant={({ nativeEvent }) => {
        dragged.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, region };
      }}
      onResponderMove={drag}
      onResponderRelease={() => {
        if (dragged.current.region === region) onPress?.();
        else onRegionChangeComplete?.(region);
      }}
    >
      <MapRegionContext.Provider value={region}>{children}</MapRegionContext.Provider>
    </View>
  );
}
