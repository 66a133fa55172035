import { Linking } from 'react-native';

/** Opens the mail app at its inbox. */
export const openEmailApp = () => Linking.openURL('message:');
