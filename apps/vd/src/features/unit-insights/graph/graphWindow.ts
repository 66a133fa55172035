import { Dimensions } from 'react-native';

/** The graph keeps the size with which it was opened. */
export const graphWindow = Dimensions.get('window');
