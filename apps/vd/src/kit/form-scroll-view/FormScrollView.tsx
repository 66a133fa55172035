import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Keeps the field that is written in above the keyboard. A touch beside the fields closes it. */
export const FormScrollView = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={24} keyboardShouldPersistTaps="handled" {...props} />
);
