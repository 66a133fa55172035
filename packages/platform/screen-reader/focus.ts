import type { RefObject } from 'react';
import {
  AccessibilityInfo,
  type GestureResponderEvent,
  type HostInstance,
  type ViewProps,
} from 'react-native';

export type Focusable = HostInstance;

/** For a view that screen readers pass over. */
export const hidden: ViewProps = { 'aria-hidden': true };

/** Leads the screen reader to a view, or to the first thing in it. */
export function focusOn(view: Focusable | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** For a view in which the last thing pressed is to be remembered: nothing tells where a screen reader is. */
export function remembering(last: RefObject<Focusable | null>) {
  const remember = ({ target }: GestureResponderEvent) => {
    last.current = target as unknown as Focusable;
    return false;
  };
  // A press by an Android screen reader is no touch.
  return { onStartShouldSetResponderCapture: remember, onClickCapture: remember };
}
