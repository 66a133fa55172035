import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type SelectFieldItemProps = Omit<PressableProps, 'children' | 'style'> & {
  value: string;
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One of the options in the sheet of a select field. */
export function SelectFieldItem({
  value,
  isActive = false,
  style,
  children,
  ...pressable
}: SelectFieldItemProps) {
  const { color, spacing } = useTessel();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isActive }}
      style={[
        {
          paddingVertical: spacing('x3'),
          paddingHorizontal: spacing('x4'),
          backgroundColor: isActive ? color('fill/neutral/primary') : undefined,
        },
        style,
      ]}
      {...pressable}
    >
      {children ?? <Text typography="caption/xs">{value}</Text>}
    </Pressable>
  );
}
