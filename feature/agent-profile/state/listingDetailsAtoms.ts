import { requestAtoms } from '@core/usecase';
import { profileUseCase } from '../data/profileUseCase';

interface ListingQuery {
  listingId: string | number;
}

export const GetListingDetailsUseCase = profileUseCase((repository, query: ListingQuery) =>
  repository.fetchListingDetails(query),
);

/** The details of one listing, asked for by its id. */
export const [getListingDetailsActionAtom, getListingDetailsResultAtom] = requestAtoms(
  (invoke, query: ListingQuery) => invoke(GetListingDetailsUseCase, query),
);
