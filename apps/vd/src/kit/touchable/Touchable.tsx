import { Surface, type SurfacePressableProps } from '@tessel/surface';
import { injectViewId } from '@vd/kit/injectViewId';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createThrottle } from './createThrottle';
import { pressFeedback } from './pressFeedback';

export interface TouchableProps extends Omit<SurfacePressableProps, 'style'> {
  id?: string;
  /** Drops the presses that follow another at once. */
  withThrottle?: boolean;
  /** The opacity while pressed, in place of the device's own feedback. */
  activeOpacity?: number;
  /** Keeps the feedback inside rounded corners. */
  shouldCutRipple?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Anything that can be pressed. */
export function Touchable({
  id,
  withThrottle,
  activeOpacity,
  shouldCutRipple,
  onPress,
  style,
  ...pressable
}: TouchableProps) {
  const [throttle] = useState(createThrottle);
  return (
    <Surface.Pressable
      android_ripple={activeOpacity === undefined ? pressFeedback.ripple : undefined}
      {...pressable}
      {...injectViewId(id)}
      onPress={withThrottle && onPress ? (event) => throttle(() => onPress(event)) : onPress}
      style={({ pressed }) => [
        { overflow: shouldCutRipple ? 'hidden' : 'visible' },
        style,
        pressed && { opacity: activeOpacity ?? pressFeedback.opacity },
      ]}
    />
  );
}
