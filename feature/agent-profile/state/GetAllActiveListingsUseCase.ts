import type { SearchParams } from '@core/http';
import { profileUseCase } from '../data/profileUseCase';

/** A page of the agent's active listings of every kind, for pickers. The query says `isCommercial`. */
export const GetAllActiveListingsUseCase = profileUseCase((repository, query: SearchParams) =>
  repository.getAllActiveListings(query),
);
