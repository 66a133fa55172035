import type { KycQuery } from '@core/services/agent-verification';
import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { kycDataAtom, kycQueryParamsAtom } from './kycAtoms';

export function useVerifiedAgent() {
  const ask = useSetAtom(kycQueryParamsAtom);
  const result = useAtomValue(kycDataAtom);
  return {
    kycData: result?.status === 'success' ? result.data : undefined,
    isLoading: result?.status === 'loading',
    error: result?.status === 'failure' ? result.exception : undefined,
    fetchKycData: useCallback((query: KycQuery) => void ask(query), [ask]),
    clearKycData: useCallback(() => void ask(null), [ask]),
  };
}
