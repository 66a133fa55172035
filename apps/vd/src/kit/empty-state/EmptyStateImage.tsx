import { View, type ViewProps } from 'react-native';
import { pictureBox } from './pictureBox';

/** Frames a picture of the caller's own at the size of all others. */
export const EmptyStateImage = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[pictureBox, style]} />
);
