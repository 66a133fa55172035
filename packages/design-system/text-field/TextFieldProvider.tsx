import { createContext, type ReactNode, type RefObject, useContext, useMemo } from 'react';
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

export function TextFieldProvider({
  children,
  ...state
}: TextFieldState & { children?: ReactNode }) {
  // Always the same fields: the parts are drawn anew when one of them is another, not for each letter.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are all of its fields
  const value = useMemo(() => state, Object.values(state));
  return <TextFieldContext value={value}>{children}</TextFieldContext>;
}

/** What the field around a part is like. */
export function useTextField() {
  const field = useContext(TextFieldContext);
  if (!field) throw new Error("Component must be wrapped within Tessel's TextField");
  return field;
}
