import type { SearchParams } from '@core/http';
import { requestAtoms } from '@core/usecase';
import { switchMap, timer } from 'rxjs';
import { GetAllActiveListingsUseCase } from './GetAllActiveListingsUseCase';

/** A query waits for the next one, which takes its place. */
const patience = 300;

/** Pages of the agent's active listings. Each picker has atoms of its own. */
export const listingPagesAtoms = () =>
  requestAtoms((invoke, query: SearchParams) =>
    timer(patience).pipe(switchMap(() => invoke(GetAllActiveListingsUseCase, query))),
  );
