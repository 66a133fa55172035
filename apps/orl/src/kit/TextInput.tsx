import { type TextInputProps as NativeProps, TextInput as NativeTextInput } from 'react-native';

export type TextInputProps = NativeProps & { ref?: React.Ref<NativeTextInput> };

/** Keeps its size whatever the phone says, as `Text` does. */
export const TextInput = (props: TextInputProps) => (
  <NativeTextInput {...props} allowFontScaling={false} />
);
