import type { InteractionState } from '@tessel/surface';
import { createContext, type ReactNode, useContext } from 'react';

/** A group with one chosen value, or one item of several that may be chosen together. */
export type SelectionState = {
  value?: unknown;
  /** A method, so that a group of texts may give a callback that takes texts. */
  onSelectionChange?(change: { value: unknown }): void;
  disabled?: boolean;
  checked?: boolean;
  state?: InteractionState;
};

const SelectionContext = createContext<SelectionState | undefined>(undefined);

export const SelectionProvider = ({
  children,
  ...selection
}: SelectionState & { children?: ReactNode }) => (
  <SelectionContext value={selection}>{children}</SelectionContext>
);

export function useSelection() {
  const selection = useContext(SelectionContext);
  if (!selection) throw new Error('useSelection must be used within a Selection');
  return selection;
}

export type SelectionGroupProps<Value> = {
  value?: Value;
  /** Called with the value of the pressed view. */
  onSelectionChange?: (change: { value: Value }) => void;
  /** Disables every view. */
  disabled?: boolean;
  children?: ReactNode;
};
