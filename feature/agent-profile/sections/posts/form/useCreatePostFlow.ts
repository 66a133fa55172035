import { useAtomValue, useSetAtom } from 'jotai';
import {
  createPostFlowAction,
  createPostFlowResultAtom,
  resetCreatePostFlowAtom,
} from './createPostFlowAtoms';

/** Creates a post, and tells how far that is. */
export function useCreatePostFlow() {
  const result = useAtomValue(createPostFlowResultAtom);
  const isSuccess = result?.status === 'success';
  const isError = result?.status === 'failure';
  return {
    triggerFlow: useSetAtom(createPostFlowAction),
    resetFlow: useSetAtom(resetCreatePostFlowAtom),
    result,
    isLoading: !isSuccess && !isError,
    isSuccess,
    isError,
    data: isSuccess ? result.data : undefined,
    error: isError ? result.exception : undefined,
  };
}
