/*
 * Draws a fixed map of one place with an optional mark and two zoom buttons. The visible region is
 * computed on each render from the given span and the number of zoom steps, so the buttons only
 * change a counter. That counter is stored with the place it belongs to, which lets a new place
 * start unzoomed without an effect.
 */
import { MapCircle, MapMarker, type MapPoint, MapView } from '@platform/map';
import { RoundButton } from '@tessel/button';
import { MinusSmallOutline, PlusAddSmallOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listingCreationImages } from '../../../kit';
import { useStepTexts } from '../../../kit/fields/useStepTexts';

interface Props {
  center: MapPoint;
  /** How many degrees show at first. */
  span: number;
  /** Nothing marks a place that is not known. */
  mark?: 'pin' | 'circle';
}

/**
 * One step in shows nine tenths of the span before it; one step out divides by the same number, so
 * the two cancel out.
 */
const ZOOM_STEP = 0.9;
/**
 * The last two digits are the opacity: hex 32 is 50 of 255, about a fifth, so the map stays
 * visible under the circle.
 */
const color = '#ff000032';

/** Shows a place, and starts anew with each other one. */
export function LocationMap({ center, span, mark }: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const { latitude, longitude } = center;
  // A plain string such as '3.1,101.6,0.009' compares by content, so a new center object with the
  // same numbers keeps the zoom.
  const place = [latitude, longitude, span].join();
  const [zoom, setZoom] = useState({ place, steps: 0 });
  // Steps counted for another place are ignored in this very render, so the old zoom never shows
  // on the new place.
  const steps = zoom.place === place ? zoom.steps : 0;
  // Steps may be negative: with a span of 175, -1 gives about 194.4, which is why the region below
  // has limits.
  const delta = span * ZOOM_STEP ** steps;
  // Stores the current place with the new count, so the first press after a move counts from zero.
  const zoomBy = (step: number) => () => setZoom({ place, steps: steps + step });

  return (
    <View style={styles.frame}>
      <MapView
        testID="test-location-map"
        style={StyleSheet.absoluteFill}
        // The form around the map scrolls.
        scrollEnabled={false}
        zoomEnabled={false}
        region={{
          latitude,
          longitude,
          // A map that is told to show more than the world can crash.
          latitudeDelta: Math.min(delta, 180),
          longitudeDelta: Math.min(delta, 360),
        }}
      >
        {mark === 'circle' && (
          <MapCircle
            testID="mapCircle"
            center={center}
            radius={300}
            fillColor={color}
            strokeColor={color}
          />
        )}
        {mark === 'pin' && (
          <MapMarker
            testID="mapMarker"
            coordinate={center}
            image={listingCreationImages.mapPinHome}
          />
        )}
      </MapView>
      <View
        style={[styles.zoom, { gap: spacing('x2'), right: spacing('x3'), bottom: spacing('x3') }]}
      >
        <RoundButton small aria-label={t('location_zoom_in')} onPress={zoomBy(1)}>
          <PlusAddSmallOutline />
        </RoundButton>
        <RoundButton small aria-label={t('location_zoom_out')} onPress={zoomBy(-1)}>
          <MinusSmallOutline />
        </RoundButton>
      </View>
    </View>
  );
}

/**
 * The map fills the frame absolutely, so the frame needs a height of its own, and hiding the
 * overflow cuts the map to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { height: 240, borderRadius: 8, overflow: 'hidden' },
  zoom: { position: 'absolute' },
});
