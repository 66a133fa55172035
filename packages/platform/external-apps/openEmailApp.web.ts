import { Linking } from 'react-native';

/** A browser knows no inbox; the nearest thing is an empty mail. */
export const openEmailApp = () => Linking.openURL('mailto:');
