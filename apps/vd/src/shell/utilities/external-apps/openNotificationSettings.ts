import { Linking } from 'react-native';

/** Opens what the device lets this app notify of. */
export const openNotificationSettings = () => Linking.openSettings();
