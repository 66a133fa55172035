import { NOOP } from '@vd/base/constants/defaults';
import { createContext } from 'react';
import type { Anchor } from './menuContext';

export interface Tooltip {
  show(anchor: Anchor, text: string): void;
  close(): void;
}

export const tooltipContext = createContext<Tooltip>({ show: NOOP, close: NOOP });
