/*
 * Shows the placeholder at its default width and, without the glow, inside a parent 200 wide.
 */
import { View } from 'react-native';
import { WidgetPlaceholder } from './WidgetPlaceholder';

export const Screen = () => <WidgetPlaceholder />;
export const Narrow = () => (
  <View style={{ width: 200 }}>
    <WidgetPlaceholder useParentWidth isAnimating={false} />
  </View>
);
