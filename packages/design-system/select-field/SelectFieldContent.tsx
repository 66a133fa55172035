import { Text } from '@tessel/text';
import { useTextField } from '@tessel/text-field';
import { type ColorToken, useTessel } from '@tessel/theme';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';

export type SelectFieldContentProps = Omit<ViewProps, 'style'> & {
  value?: string;
  placeholder?: string;
  /** For the text. */
  style?: StyleProp<TextStyle>;
};

/** What is chosen, or what to choose. */
export function SelectFieldContent({
  value,
  placeholder,
  style,
  ...view
}: SelectFieldContentProps) {
  const { disabled, error } = useTextField();
  const { spacing } = useTessel();

  let color: ColorToken = value ? 'text/active/primary' : 'text/active/secondary';
  if (disabled) color = 'text/inactive/primary';
  if (error) color = 'text/error/primary';

  return (
    <View {...view} style={styles.content}>
      <Text
        typography="caption/xs"
        color={color}
        numberOfLines={1}
        style={[{ paddingHorizontal: spacing('x2'), marginVertical: spacing('x4') }, style]}
      >
        {value || placeholder || 'Select an option'}
      </Text>
    </View>
  );
}
SelectFieldContent.displayName = 'SelectField.InputLayout.Content';

const styles = StyleSheet.create({ content: { flex: 1 } });
