import { Linking } from 'react-native';

/** Hands an address to the app that serves it; false when the device has none or refuses. */
export const openExternally = async (address: string) => {
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
};
