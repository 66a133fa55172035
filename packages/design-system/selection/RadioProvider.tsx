/*
 * Hands one radio's value and state to the parts drawn inside it.
 */
import type { InteractionState } from '@tessel/surface';
import { createContext, type ReactNode, useContext } from 'react';

/**
 * `checked` is already settled by Radio, so the parts need not compare values with the group.
 */
export type RadioState = { value: unknown; checked: boolean; state: InteractionState };

const RadioContext = createContext<RadioState | undefined>(undefined);

export const RadioProvider = ({ children, ...radio }: RadioState & { children?: ReactNode }) => (
  <RadioContext value={radio}>{children}</RadioContext>
);

export function useRadio() {
  const radio = useContext(RadioContext);
  if (!radio) throw new Error('useRadio must be used within a Radio');
  return radio;
}
