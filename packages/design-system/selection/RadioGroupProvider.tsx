import { createContext, type ReactNode, useContext } from 'react';

export type RadioGroupState = {
  value?: unknown;
  /** A method, so that a group of texts may give a callback that takes texts. */
  onValueChange?(value: unknown): void;
  /** Whether the ring follows the content, which it does unless told otherwise. */
  labelFirst?: boolean;
};

const RadioGroupContext = createContext<RadioGroupState | undefined>(undefined);

export const RadioGroupProvider = ({
  children,
  ...radioGroup
}: RadioGroupState & { children?: ReactNode }) => (
  <RadioGroupContext value={radioGroup}>{children}</RadioGroupContext>
);

export function useRadioGroup() {
  const radioGroup = useContext(RadioGroupContext);
  if (!radioGroup) throw new Error('useRadioGroup must be used within a RadioGroup');
  return radioGroup;
}
