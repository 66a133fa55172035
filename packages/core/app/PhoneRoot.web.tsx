/** A browser has gestures and a keyboard without being asked; the libraries would only be loaded. */
export { SafeAreaProvider as PhoneRoot } from 'react-native-safe-area-context';
