import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

const [shown, hidden] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** How high the keyboard stands in front of a modal; 0 whenever the modal is hidden. */
export function useKeyboardPadding(isVisible: boolean) {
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
  return height;
}
