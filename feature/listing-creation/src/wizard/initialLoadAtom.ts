import { CloudflareFailure, ConnectionFailure, HttpFailure } from '@core/http';
import { failure, Loading, type Result, success } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { type Atom, atom } from 'jotai';
import { map } from 'rxjs';
import { FetchReferenceDataUseCase } from '../data/loading/FetchReferenceDataUseCase';
import { FetchListingRuleUseCase } from '../data/rules/FetchListingRuleUseCase';
import {
  currentUserResultAtom,
  listingCreationConfigAtom,
  listingResultAtom,
  retryLoadingAtom,
} from '../draft/resultAtoms';

const referencesAtom = atomWithResult((invoke, get) => {
  get(retryLoadingAtom);
  return invoke(FetchReferenceDataUseCase);
});
const rulesAtom = atomWithResult((invoke, get) => {
  get(retryLoadingAtom);
  // A headline can be checked without them, and the check asks for them again.
  return invoke(FetchListingRuleUseCase).pipe(
    map((result) => (result.status === 'failure' ? success() : result)),
  );
});

/** What the steps cannot do without, by the name under which a failure is told. */
const loads: Record<string, Atom<Result | undefined>> = {
  User: currentUserResultAtom,
  Listing: listingResultAtom,
  Reference: referencesAtom,
  'Listing rules': rulesAtom,
  Configuration: listingCreationConfigAtom,
};

/** A lost connection and a block have texts of their own. */
const isExplained = (exception: unknown) =>
  exception instanceof ConnectionFailure || exception instanceof CloudflareFailure;

/** Whether the steps can show. */
export const initialLoadAtom = atom((get): Result => {
  const results = Object.entries(loads).map(([apiName, load]) => ({ apiName, result: get(load) }));
  for (const { apiName, result } of results) {
    if (result?.status !== 'failure') continue;
    const { exception } = result;
    return isExplained(exception) ? result : failure(new ApiFailureError(apiName, exception));
  }
  return results.every(({ result }) => result?.status === 'success') ? success() : Loading;
});

export function extraErrorReason(exception: unknown) {
  if (!(exception instanceof ApiFailureError)) return undefined;
  const { apiName, cause } = exception;
  const code = cause instanceof HttpFailure ? ` (Error code: ${cause.response.status})` : '';
  return `${apiName} API failed to load.${code}`;
}

/** One of the services that the wizard begins with has failed. */
export class ApiFailureError extends Error {
  override readonly name = 'ApiFailureError';

  constructor(
    readonly apiName: string,
    override readonly cause: unknown,
  ) {
    super(`${apiName} failed`);
  }
}
