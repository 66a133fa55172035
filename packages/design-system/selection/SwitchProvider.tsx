import type { InteractionState } from '@tessel/surface';
import { createContext, type ReactNode, useContext } from 'react';

export type SwitchState = { checked?: boolean; isLoading?: boolean; state: InteractionState };

const SwitchContext = createContext<SwitchState | undefined>(undefined);

export const SwitchProvider = ({ children, ...state }: SwitchState & { children?: ReactNode }) => (
  <SwitchContext value={state}>{children}</SwitchContext>
);

export function useSwitch() {
  const state = useContext(SwitchContext);
  if (!state) throw new Error("Component must be wrapped within Tessel selection control's Switch");
  return state;
}
