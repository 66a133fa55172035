/*
 * Fills the picture's box in two states: a glow while loading, and a still grey once no picture
 * will come. Tests tell the two apart by the test id.
 */
import { Placeholder } from '@tessel/placeholder';
import type { StyleProp, ViewStyle } from 'react-native';
import { pictureBox } from './pictureBox';

interface PicturePlaceholderProps {
  /** Rests, as no picture will come. */
  hasFailed?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const PicturePlaceholder = ({ hasFailed, style }: PicturePlaceholderProps) => (
  <Placeholder
    testID={hasFailed ? 'picture-failed' : 'picture-loading'}
    animation={hasFailed ? 'none' : 'glow'}
    borderRadius="large"
    style={[pictureBox, hasFailed && { backgroundColor: '#f0f0f0' }, style]}
  />
);
