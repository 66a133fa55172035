import type { AppStore } from '@vd/state/AppStore';
import { useStore } from './useStore';

/** What the shell asks of the features that it leads to. They come with their features. */
export interface FeatureStores {
  canvasserStore: { clear(): void };
}

export const useFeatureStores = (): AppStore & Partial<FeatureStores> => useStore();
