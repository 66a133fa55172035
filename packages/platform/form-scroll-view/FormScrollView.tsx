import type { ComponentProps, ComponentRef } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

export type FormScrollViewRef = ComponentRef<typeof KeyboardAwareScrollView>;

/** Keeps the field that is written in above the keyboard. A touch beside the fields closes it. */
export const FormScrollView = (props: ComponentProps<typeof KeyboardAwareScrollView>) => (
  <KeyboardAwareScrollView bottomOffset={24} keyboardShouldPersistTaps="handled" {...props} />
);
