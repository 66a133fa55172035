import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';

export type DividerProps = ViewProps & { isVertical?: boolean };

const dividerStyles = oncePerTheme(({ color }) => {
  const backgroundColor = color('border/active/quinary');
  return StyleSheet.create({
    horizontal: { height: 1, width: '100%', backgroundColor },
    vertical: { width: 1, alignSelf: 'stretch', backgroundColor },
  });
});

export function Divider({
  isVertical = false,
  style,
  testID = 'tessel-divider',
  ...view
}: DividerProps) {
  const styles = dividerStyles(useTessel());
  return (
    <View
      {...view}
      testID={testID}
      style={[isVertical ? styles.vertical : styles.horizontal, style]}
    />
  );
}
Divider.displayName = 'Divider';
