/*
 * Hands a checkbox's value and interaction state to the parts drawn inside it, through React
 * context.
 */
import type { InteractionState } from '@tessel/surface';
import { createContext, type ReactNode, useContext } from 'react';

export type CheckboxState = { checked?: boolean | 'indeterminate'; state: InteractionState };

/**
 * The default is `undefined` so that a missing provider can be told from a checkbox whose
 * `checked` is absent.
 */
const CheckboxContext = createContext<CheckboxState | undefined>(undefined);

export const CheckboxProvider = ({
  children,
  ...checkbox
}: CheckboxState & { children?: ReactNode }) => (
  <CheckboxContext value={checkbox}>{children}</CheckboxContext>
);

export function useCheckbox() {
  const checkbox = useContext(CheckboxContext);
  if (!checkbox) throw new Error('useCheckbox must be used within a Checkbox');
  return checkbox;
}
