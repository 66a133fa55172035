/*
 * Gives Pressable the kit's defaults: a button role, a wider touch area and dimming while pressed.
 * Callers can override the first two.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style'> {
  /** While it is pressed. */
  activeOpacity?: number;
  /**
   * No function, unlike Pressable's: the component builds its own from the pressed state.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Whatever an agent can press. */
export const Touchable = ({ activeOpacity = 0.5, style, ...pressable }: TouchableProps) => (
  <Pressable
    role="button"
    hitSlop={4}
    {...pressable}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);
