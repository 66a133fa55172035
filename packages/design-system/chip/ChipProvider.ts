import { createContext, useContext } from 'react';

export type ChipState = { active: boolean; disabled: boolean };

const ChipContext = createContext<ChipState>({ active: false, disabled: false });

export const ChipProvider = ChipContext.Provider;

/** What the chip around a part is like. */
export const useChip = () => useContext(ChipContext);
