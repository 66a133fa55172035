import { type ColorToken, oncePerTheme, useTessel } from '@tessel/theme';
import { type Ref, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { useFieldLabel } from './FieldLabelProvider';
import { useTextField } from './TextFieldProvider';
import { inputTextColor } from './textFieldColors';

export type InputProps = Omit<TextInputProps, 'onPress'> & {
  ref?: Ref<TextInput | null>;
  /** Opens a picker where nothing can be typed. */
  onPress?: () => void;
};

const inputStyle = oncePerTheme(
  ({ color, spacing, typography }, text: ColorToken, isMultiline: boolean) => {
    const { lineHeight, ...font } = typography('body/xs');
    const height = spacing('x12');
    return StyleSheet.create({
      input: {
        ...font,
        flex: 1,
        minWidth: 0,
        minHeight: height,
        paddingHorizontal: spacing('x2'),
        color: color(text),
        // The border of the row shows the focus.
        outlineStyle: 'solid',
        outlineWidth: 0,
        // A single line is centred by the phone, which a line height would spoil.
        ...(isMultiline
          ? { lineHeight, paddingVertical: (height - lineHeight) / 2, textAlignVertical: 'top' }
          : { paddingVertical: 0 }),
      },
    }).input;
  },
);

/** The phone's own text input, bound to the field around it. */
export function Input({
  ref,
  readOnly = false,
  editable = true,
  onPress,
  onFocus,
  onBlur,
  maxLength,
  style,
  ...input
}: InputProps) {
  const field = useTextField();
  const tessel = useTessel();
  const [label] = useFieldLabel();
  const { multiline = field.multiline ?? false, placeholder = field.placeholder } = input;
  const canType = editable && !readOnly && !field.disabled;
  const isPicker = onPress && !canType && !field.disabled;
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => field.input.current);

  const element = (
    <TextInput
      accessibilityLabel={label}
      placeholderTextColor={tessel.color('text/inactive/primary')}
      lineBreakModeIOS={field.ellipsizeMode}
      tabIndex={isPicker ? -1 : undefined}
      {...input}
      ref={field.input}
      multiline={multiline}
      placeholder={placeholder}
      editable={canType}
      onPress={canType ? onPress : undefined}
      maxLength={field.maxLength ?? maxLength}
      onFocus={(event) => {
        field.setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        field.setFocused(false);
        onBlur?.(event);
      }}
      style={[
        inputStyle(tessel, inputTextColor(field), multiline),
        // Where nothing can be typed, a press is for what lies beneath.
        !canType && styles.passive,
        style,
      ]}
    />
  );
  if (!isPicker) return element;

  return (
    <Pressable
      accessibilityRole="combobox"
      accessibilityLabel={label ?? placeholder}
      accessibilityValue={{ text: input.value || input.defaultValue || placeholder }}
      onPress={onPress}
      style={styles.picker}
    >
      {element}
    </Pressable>
  );
}
Input.displayName = 'TextField.InputLayout.Input';

const styles = StyleSheet.create({
  passive: { pointerEvents: 'none' },
  picker: { flex: 1 },
});
