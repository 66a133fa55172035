import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const { shown, hidden, isAboveBar } = Platform.select({
  ios: { shown: 'keyboardWillShow', hidden: 'keyboardWillHide', isAboveBar: false },
  // Android tells how high it stands above the navigation bar, which a modal lies beneath.
  default: { shown: 'keyboardDidShow', hidden: 'keyboardDidHide', isAboveBar: true },
} as const);

/** How high the keyboard stands in front of a modal; 0 whenever the modal is hidden. */
export function useKeyboardPadding(isVisible: boolean) {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isVisible) return;
    const subscriptions = [
      Keyboard.addListener(shown, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(hidden, () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      setHeight(0);
    };
  }, [isVisible]);
  return height > 0 && isAboveBar ? height + bottom : height;
}
