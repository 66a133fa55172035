import { BackHandler } from 'react-native';

/**
 * Takes the presses of the phone's back button until the result is called. A press for which
 * `handle` answers false goes on to whoever listened before.
 */
export function onBackPress(handle: () => unknown) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => handle() !== false);
  return () => subscription.remove();
}
