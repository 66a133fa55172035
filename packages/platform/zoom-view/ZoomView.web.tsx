import { View } from 'react-native';

/** A browser enlarges the whole page. */
export const ZoomView: typeof import('./ZoomView').ZoomView = (view) => <View {...view} />;
