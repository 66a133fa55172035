import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';

// What the host says. The navigator fills these before its screens render.
export const agentIdAtom = agentAtom<string | undefined>(undefined);
export const packageTypeAtom = agentAtom('');
/** In whose manner amounts are written. */
export const localeAtom = atom('en-MY');
