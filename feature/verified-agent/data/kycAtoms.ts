import { Loading } from '@core/result';
import type { KycQuery, KycRecord } from '@core/services/agent-verification';
import { requestAtoms } from '@core/usecase';
import { startWith } from 'rxjs';
import { FetchAgentKycDataUseCase } from './FetchAgentKycDataUseCase';

/** Whose verification is shown, and how it stands. */
export const [kycQueryParamsAtom, kycDataAtom] = requestAtoms<KycQuery, KycRecord | undefined>(
  (invoke, query) => invoke(FetchAgentKycDataUseCase, query).pipe(startWith(Loading)),
);
