import type { InteractionState } from '@tessel/surface';
import { createContext, type ReactNode, useContext } from 'react';
import type { ControlProps } from './useControl';

/** One chip or tile of a group. */
export type SelectionViewState = { value?: unknown; checked?: boolean; state?: InteractionState };

export const SelectionViewContext = createContext<SelectionViewState | undefined>(undefined);

export const SelectionViewProvider = ({
  children,
  ...selectionView
}: SelectionViewState & { children?: ReactNode }) => (
  <SelectionViewContext value={selectionView}>{children}</SelectionViewContext>
);

export function useSelectionView() {
  const selectionView = useContext(SelectionViewContext);
  if (!selectionView) throw new Error('useSelectionView must be used within a SelectionView');
  return selectionView;
}

export type SelectionViewProps = ControlProps & { value?: unknown };
