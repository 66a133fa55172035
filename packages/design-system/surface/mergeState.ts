import type { PressableStateCallbackType } from 'react-native';
import type { InteractionState } from './InteractionState';

/** The whole interaction state from what the framework reports, which differs by device. */
export const mergeState = (
  reported: PressableStateCallbackType & Partial<InteractionState>,
  disabled = false,
): InteractionState => ({
  pressed: reported.pressed,
  hovered: reported.hovered ?? false,
  focused: reported.focused ?? false,
  disabled,
});
