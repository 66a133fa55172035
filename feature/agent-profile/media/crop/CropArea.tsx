import { TesselImage } from '@tessel/image';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { centred, cropRectangle, fillingScale, type Rectangle, type Size } from './cropGeometry';

export interface CropAreaHandle {
  /** The pixels in the frame. */
  rectangle(): Rectangle;
}

interface Props {
  ref: Ref<CropAreaHandle>;
  uri: string;
  image: Size;
  /** The room on the screen. */
  display: Size;
  /** Width to height of the frame. */
  ratio: number;
}

const margin = 16;
const shade = 2000;

/** A picture to move and zoom beneath a frame. */
export function CropArea({ ref, uri, image, display, ratio }: Props) {
  const frame = centred(display, ratio, margin);
  const fitted = centred(display, image.width / image.height);
  const zoom = useZoom(frame, fitted);
  useImperativeHandle(ref, () => ({
    rectangle: () => cropRectangle(frame, display, fitted, zoom.current(), image),
  }));

  const { x, y, width, height } = frame;
  return (
    <GestureDetector gesture={zoom.gesture}>
      <View style={styles.area} testID="crop-area">
        <Animated.View style={[styles.area, styles.picture, zoom.style]}>
          <TesselImage src={uri} objectFit="contain" aspectRatio="unset" style={display} />
        </Animated.View>
        <View
          style={[
            styles.shade,
            {
              left: x - shade,
              top: y - shade,
              width: width + 2 * shade,
              height: height + 2 * shade,
            },
          ]}
        />
        <View style={[styles.frame, { left: x, top: y, width, height }]}>
          {/* Only the photo of the agent is square, and every page shows it round. */}
          {ratio === 1 && <View style={styles.circle} />}
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  // A browser would drag the picture out of the page.
  picture: { pointerEvents: 'none' },
  shade: {
    position: 'absolute',
    borderWidth: shade,
    borderColor: '#000000A6',
    pointerEvents: 'none',
  },
  circle: { flex: 1, borderWidth: 2, borderColor: '#FFFFFF', borderRadius: 9999 },
  frame: { position: 'absolute', borderWidth: 2, borderColor: '#FFFFFF', pointerEvents: 'none' },
});

const largestZoom = 5;

/** Moves and zooms the picture with the fingers. It never leaves a part of the frame empty. */
function useZoom(frame: Size, fitted: Size) {
  const least = fillingScale(frame, fitted);
  const scale = useSharedValue(least);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);

  const moveTo = (x: number, y: number) => {
    'worklet';
    const roomX = Math.max(0, (fitted.width - frame.width / scale.value) / 2);
    const roomY = Math.max(0, (fitted.height - frame.height / scale.value) / 2);
    translateX.value = Math.max(-roomX, Math.min(x, roomX));
    translateY.value = Math.max(-roomY, Math.min(y, roomY));
  };

  const pan = Gesture.Pan().onChange(({ changeX, changeY }) => {
    moveTo(translateX.value + changeX / scale.value, translateY.value + changeY / scale.value);
  });
  const pinch = Gesture.Pinch().onChange(({ scaleChange }) => {
    scale.value = Math.max(least, Math.min(scale.value * scaleChange, least * largestZoom));
    moveTo(translateX.value, translateY.value);
  });

  const style = useAnimatedStyle(() => ({
    transform: [
      { scale: scale.value },
      { translateX: translateX.value },
      { translateY: translateY.value },
    ],
  }));
  return {
    gesture: Gesture.Simultaneous(pan, pinch),
    style,
    current: () => ({
      scale: scale.value,
      translateX: translateX.value,
      translateY: translateY.value,
    }),
  };
}
