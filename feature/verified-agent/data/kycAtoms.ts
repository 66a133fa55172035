import { Loading } from '@core/result';
import type { KycQuery, KycRecord } from '@core/services/agent-verification';
import { requestAtoms } from '@core/usecase';
import { filter, startWith } from 'rxjs';
import { FetchAgentKycDataUseCase } from './FetchAgentKycDataUseCase';

export interface KycRequest extends KycQuery {
  /** What is shown stays until there is an answer, and when there is none. */
  isQuiet?: boolean;
}

/** Whose verification is shown, and how it stands. */
export const [kycQueryParamsAtom, kycDataAtom] = requestAtoms<KycRequest, KycRecord | undefined>(
  (invoke, { isQuiet, ...query }) => {
    const results = invoke(FetchAgentKycDataUseCase, query);
    return isQuiet
      ? results.pipe(filter(({ status }) => status === 'success'))
      : results.pipe(startWith(Loading));
  },
);
