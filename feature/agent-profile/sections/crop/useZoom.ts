import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { fillingScale, type Size } from './cropGeometry';

const largestZoom = 5;

/** Moves and zooms the picture with the fingers. It never leaves a part of the frame empty. */
export function useZoom(frame: Size, fitted: Size) {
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
