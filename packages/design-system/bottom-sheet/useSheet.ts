import { pauseForOpening } from '@platform/presses/pauseForOpening';
import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { finalHeight, HIDE_BOTTOM_SHEET, OFFSET_PADDING } from './constants';

const dragAnimDefault = { mass: 1, damping: 26, stiffness: 170 };

/** Opens, closes and drags a sheet by its top edge, whose place is `openTop` while it is open. */
export function useSheet(openTop: number, keyboardHeight: number) {
  const [isVisible, setVisible] = useState(false);
  const top = useSharedValue(finalHeight);
  const startTop = useSharedValue(finalHeight);

  const slideTo = (position: number) => {
    'worklet';
    top.value = withSpring(position, dragAnimDefault);
  };
  const open = () => {
    pauseForOpening();
    slideTo(openTop);
    setVisible(true);
  };
  const close = () => {
    slideTo(HIDE_BOTTOM_SHEET);
    setVisible(false);
  };

  // Options that arrive while the sheet is open make it higher, and would lie beneath the window.
  useEffect(() => {
    if (isVisible) top.value = withSpring(openTop, dragAnimDefault);
  }, [isVisible, openTop, top]);

  const drag = Gesture.Pan()
    // Later than a list begins to scroll, so that a list in the sheet can.
    .activeOffsetY([-15, 15])
    .withTestId('bottom-sheet-drag')
    .onStart(() => {
      startTop.value = Math.max(top.value, openTop);
    })
    .onUpdate(({ translationY }) => {
      top.value = Math.max(startTop.value + translationY, openTop);
    })
    .onEnd(() => {
      if (top.value >= openTop + OFFSET_PADDING) scheduleOnRN(close);
      else slideTo(openTop);
    });

  const sheetStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(Math.max(top.value, openTop) - keyboardHeight, 0) }],
  }));

  const half = openTop + OFFSET_PADDING;
  const maskStyle = useAnimatedStyle(() => ({
    opacity: interpolate(
      top.value,
      // Beneath a very low sheet the last stop would lie above the one before.
      [openTop, half, Math.max(HIDE_BOTTOM_SHEET, half + 1)],
      [0.9, 0.5, 0],
      Extrapolation.CLAMP,
    ),
  }));

  return { isVisible, open, close, drag, sheetStyle, maskStyle };
}
