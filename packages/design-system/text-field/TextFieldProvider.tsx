import { createContext, type ReactNode, type RefObject, useContext } from 'react';
import type { TextInput, TextProps } from 'react-native';

export type TextFieldState = {
  /** Empty until an input attaches itself. */
  input: RefObject<TextInput | null>;
  disabled?: boolean;
  error?: boolean;
  focused: boolean;
  setFocused: (focused: boolean) => void;
  multiline?: boolean;
  setMultiline: (multiline: boolean) => void;
  maxLength?: number;
  currentLength?: number;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  placeholder?: string;
  /** Whether the sheet of a select field is open. */
  expanded?: boolean;
};

const TextFieldContext = createContext<TextFieldState | undefined>(undefined);

export const TextFieldProvider = ({
  children,
  ...state
}: TextFieldState & { children?: ReactNode }) => (
  <TextFieldContext value={state}>{children}</TextFieldContext>
);

/** What the field around a part is like. */
export function useTextField() {
  const field = useContext(TextFieldContext);
  if (!field) throw new Error("Component must be wrapped within Tessel's TextField");
  return field;
}
