import { NOOP } from '@vd/base/constants/defaults';
import { createContext } from 'react';

export interface MediaModalEntry {
  title: string;
  onPress: () => void;
  withArrow?: boolean;
}

export interface MediaModal {
  show(entries: MediaModalEntry[]): void;
  close(): void;
}

export const mediaModalContext = createContext<MediaModal>({ show: NOOP, close: NOOP });
