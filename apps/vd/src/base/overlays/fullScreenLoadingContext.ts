import { NOOP } from '@vd/base/constants/defaults';
import { createContext } from 'react';

export interface LoadingRequest {
  loadingText?: string;
}

export interface FullScreenLoadingHandle {
  show(request: LoadingRequest): void;
  /** Ends it, however often it was shown. */
  dismiss(): void;
}

export const fullScreenLoadingContext = createContext<FullScreenLoadingHandle>({
  show: NOOP,
  dismiss: NOOP,
});
