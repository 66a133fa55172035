import { Loading } from '@core/result';
import { requestAtoms } from '@core/usecase';
import type { KycQuery, KycRecord } from '@feature/listing-creation/src/data/agents/KycApi';
import { startWith } from 'rxjs';
import { FetchAgentKycDataUseCase } from './FetchAgentKycDataUseCase';

/** Whose verification is shown, and how it stands. */
export const [kycQueryParamsAtom, kycDataAtom] = requestAtoms<KycQuery, KycRecord | undefined>(
  (invoke, query) => invoke(FetchAgentKycDataUseCase, query).pipe(startWith(Loading)),
);
