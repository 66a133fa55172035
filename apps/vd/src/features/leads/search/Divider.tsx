import { useTessel } from '@tessel/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** A line between suggestions. */
export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View
    style={[
      style,
      { borderBottomWidth: 1, borderColor: useTessel().color('border/active/secondary') },
    ]}
  />
);
