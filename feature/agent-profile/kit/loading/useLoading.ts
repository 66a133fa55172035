import { useAtomValue, useSetAtom } from 'jotai';
import { loadingAtom, setLoadingAtom } from './loadingAtoms';

/** The overlay that keeps the agent from every screen of the feature. Whoever sets it also ends it. */
export const useLoading = () => ({
  ...useAtomValue(loadingAtom),
  setIsLoading: useSetAtom(setLoadingAtom),
});
