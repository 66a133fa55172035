import { BackHandler } from 'react-native';

/** Takes the presses of the phone's back button until the result is called. */
export function onBackPress(handle: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handle();
    return true;
  });
  return () => subscription.remove();
}
