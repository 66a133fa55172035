import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';

const dotStyle = oncePerTheme(
  ({ badgeBorderRadius, borderRadius, color }) =>
    StyleSheet.create({
      dot: {
        width: 8,
        height: 8,
        backgroundColor: color('fill/active/primary'),
        borderRadius: borderRadius(badgeBorderRadius()),
      },
    }).dot,
);

export const BadgeDot = ({ style, testID = 'tessel-badge', ...view }: ViewProps) => (
  <View {...view} testID={testID} style={[dotStyle(useTessel()), style]} />
);
