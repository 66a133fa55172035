import {
  MapCircle,
  type MapHandle,
  MapMarker,
  type MapPoint,
  type MapRegion,
  MapView,
} from '@platform/map';
import { RoundButton } from '@tessel/button';
import { Target2ZoomOutline } from '@tessel/icons';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  MARKER_TRACK_MS,
  MarkerCategory,
  METERS_PER_DEGREE_LAT,
  RADIUS_FILL_COLOR,
  RADIUS_STROKE_COLOR,
  RADIUS_TO_DELTA,
  RECENTER_ICON_SIZE,
  REGION_ANIMATION_MS,
} from '../constants';
import type { CompetingMarker } from './CompetingListingsData';
import { PricePin } from './PricePin';

interface Props {
  center: MapPoint;
  radiusMeters: number;
  markers: CompetingMarker[];
  selectedMarkerId?: string;
  onSelectMarker: (id: string) => void;
  onInteractionStart: () => void;
  onInteractionEnd: () => void;
}

const stylesOf = oncePerTheme(({ borderRadius, color, popoverBorderRadius, spacing }) => {
  const radius = borderRadius(popoverBorderRadius());
  return StyleSheet.create({
    frame: {
      width: '100%',
      aspectRatio: 1,
      overflow: 'hidden',
      borderWidth: 1,
      borderBottomWidth: 0,
      borderColor: color('border/active/secondary'),
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
    },
    recenter: { position: 'absolute', right: spacing('x4'), bottom: spacing('x4') },
  });
});

/** The blocks around the listing. Who shows the map chooses the block to which it moves. */
export function CompetingMap({
  center,
  radiusMeters,
  markers,
  selectedMarkerId,
  onSelectMarker,
  onInteractionStart,
  onInteractionEnd,
}: Props) {
  const styles = stylesOf(useTessel());
  const map = useRef<MapHandle>(null);
  const tracksViewChanges = useRedraws(selectedMarkerId);
  const moveTo = useCallback(
    (point: MapPoint) =>
      map.current?.animateToRegion(buildRegion(point, radiusMeters), REGION_ANIMATION_MS),
    [radiusMeters],
  );

  const isShown = useRef(false);
  useEffect(() => {
    if (!isShown.current) {
      isShown.current = true;
      return;
    }
    moveTo(markers.find(({ id }) => id === selectedMarkerId)?.position ?? center);
  }, [selectedMarkerId, markers, center, moveTo]);

  return (
    <View
      onTouchStart={onInteractionStart}
      onTouchEnd={onInteractionEnd}
      onTouchCancel={onInteractionEnd}
      style={styles.frame}
    >
      <MapView
        ref={map}
        initialRegion={buildRegion(center, radiusMeters)}
        testID="competing-map"
        style={StyleSheet.absoluteFill}
      >
        <MapCircle
          center={center}
          radius={radiusMeters}
          strokeColor={RADIUS_STROKE_COLOR}
          strokeWidth={1}
          fillColor={RADIUS_FILL_COLOR}
        />
        {markers.map((marker) => (
          <MapMarker
            key={marker.id}
            coordinate={marker.position}
            anchor={{ x: 0.5, y: 1 }}
            zIndex={layerOf(marker, selectedMarkerId)}
            tracksViewChanges={tracksViewChanges}
            accessibilityLabel={`${marker.projectName}, ${marker.priceRangeLabel}`}
            accessibilityRole="button"
            onPress={() => onSelectMarker(marker.id)}
          >
            <PricePin marker={marker} isSelected={marker.id === selectedMarkerId} />
          </MapMarker>
        ))}
      </MapView>
      <View style={styles.recenter}>
        <RoundButton accessibilityLabel="Recenter map" onPress={() => moveTo(center)}>
          <Target2ZoomOutline width={RECENTER_ICON_SIZE} height={RECENTER_ICON_SIZE} />
        </RoundButton>
      </View>
    </View>
  );
}

/** Where pins overlap, the selected one is in front, then that of the agent's own block. */
function layerOf({ id, category }: CompetingMarker, selectedMarkerId?: string) {
  if (id === selectedMarkerId) return 2;
  return category === MarkerCategory.OwnBlock ? 1 : 0;
}

/** The map redraws its pins, which costs much, only while their colours change. */
function useRedraws(selectedMarkerId?: string) {
  const [isRedrawing, setRedrawing] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each selection changes colours
  useEffect(() => {
    setRedrawing(true);
    const timer = setTimeout(() => setRedrawing(false), MARKER_TRACK_MS);
    return () => clearTimeout(timer);
  }, [selectedMarkerId]);
  return isRedrawing;
}

/** What a map shows that has a circle around a point in view. */
function buildRegion({ latitude, longitude }: MapPoint, radiusMeters: number): MapRegion {
  const delta = (radiusMeters * RADIUS_TO_DELTA) / METERS_PER_DEGREE_LAT;
  return { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta };
}
