import { Text, type TextProps } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

export type BadgeCountProps = TextProps & { count: number | string };

const countStyle = oncePerTheme(
  ({ badgeBorderRadius, borderRadius, color }) =>
    StyleSheet.create({
      count: {
        textAlign: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        overflow: 'hidden',
        paddingHorizontal: 4,
        minWidth: 16,
        backgroundColor: color('fill/active/primary'),
        borderRadius: borderRadius(badgeBorderRadius()),
      },
    }).count,
);

/** How many are unread, say. */
export function BadgeCount({ count, style, testID = 'tessel-badge', ...text }: BadgeCountProps) {
  return (
    <Text
      typography="caption/s"
      color="text/static/primary"
      {...text}
      testID={testID}
      style={[countStyle(useTessel()), style]}
    >
      {Number(count) > 99 ? '99+' : count}
    </Text>
  );
}
