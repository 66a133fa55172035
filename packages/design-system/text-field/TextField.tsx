import { useTessel, withStaticProperties } from '@tessel/theme';
import { useRef, useState } from 'react';
import { type TextInput, View, type ViewProps } from 'react-native';
import { FieldLabelProvider } from './FieldLabelProvider';
import { HelperLayout } from './HelperLayout';
import { InputLayout } from './InputLayout';
import { TextFieldProvider, type TextFieldState } from './TextFieldProvider';
import { TitleLayout } from './TitleLayout';

export type TextFieldProps = ViewProps &
  Pick<
    TextFieldState,
    | 'disabled'
    | 'error'
    | 'maxLength'
    | 'currentLength'
    | 'ellipsizeMode'
    | 'placeholder'
    | 'expanded'
  >;

/** The field without its parts. Its text belongs to the caller. */
export function TextFieldComponent({
  disabled,
  error,
  maxLength,
  currentLength,
  ellipsizeMode,
  placeholder,
  expanded,
  style,
  testID = 'tessel-text-field',
  children,
  ...view
}: TextFieldProps) {
  const { spacing } = useTessel();
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  const [multiline, setMultiline] = useState<boolean>();

  return (
    <TextFieldProvider
      input={input}
      disabled={disabled}
      error={error}
      focused={focused}
      setFocused={setFocused}
      multiline={multiline}
      setMultiline={setMultiline}
      maxLength={maxLength}
      currentLength={currentLength}
      ellipsizeMode={ellipsizeMode}
      placeholder={placeholder}
      expanded={expanded}
    >
      <FieldLabelProvider>
        <View {...view} testID={testID} style={[{ gap: spacing('x3') }, style]}>
          {children}
        </View>
      </FieldLabelProvider>
    </TextFieldProvider>
  );
}
TextFieldComponent.displayName = 'TextField';

export const TextField = withStaticProperties(TextFieldComponent, {
  TitleLayout,
  InputLayout,
  HelperLayout,
});
