import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardEvent, LayoutAnimation, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How the keyboard of this device tells of itself. */
const keyboard = Platform.select({
  ios: {
    events: ['keyboardWillChangeFrame'] as const,
    isMoving: ({ duration }: KeyboardEvent) => duration > 0,
    isHidden: ({ endCoordinates }: KeyboardEvent) =>
      endCoordinates.screenY >= Dimensions.get('screen').height,
    easing: ({ easing }: KeyboardEvent) =>
      LayoutAnimation.Types[easing as keyof typeof LayoutAnimation.Types] ?? 'keyboard',
    /** How much of its height lies over the unsafe area at the bottom. */
    overlap: (bottomInset: number) => bottomInset,
  },
  default: {
    events: ['keyboardDidShow', 'keyboardDidHide'] as const,
    isMoving: () => true,
    isHidden: ({ endCoordinates }: KeyboardEvent) => endCoordinates.height === 0,
    easing: () => LayoutAnimation.Types.easeInEaseOut,
    // Android has left the bar of the system out already.
    overlap: () => 0,
  },
});

/** How far the keyboard covers a screen that ends at the safe area. Its layout moves along. */
export function useKeyboardHeight() {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const follow = (event: KeyboardEvent) => {
      if (!keyboard.isMoving(event)) return;
      const duration = Math.max(event.duration, 10);
      LayoutAnimation.configureNext({
        duration,
        update: { duration, type: keyboard.easing(event) },
      });
      setHeight(
        keyboard.isHidden(event) ? 0 : event.endCoordinates.height - keyboard.overlap(bottom),
      );
    };
    const subscriptions = keyboard.events.map((event) => Keyboard.addListener(event, follow));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [bottom]);

  return height;
}
