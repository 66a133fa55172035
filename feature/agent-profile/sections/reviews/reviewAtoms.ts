import { requestAtoms } from '@core/usecase';
import { profileUseCase } from '../../data/profileUseCase';

interface PageRequest {
  /** How many reviews came before. */
  offset: number;
}
interface UpdateRequest {
  reviewId: string | number;
}

export const GetFeaturedReviewsUseCase = profileUseCase((repository, page: PageRequest) =>
  repository.fetchFeaturedReviews(page),
);

/** A page of the reviews that may be featured. */
export const [getFeaturedReviewsActionAtom, getFeaturedReviewsResultAtom] = requestAtoms(
  (invoke, page: PageRequest) => invoke(GetFeaturedReviewsUseCase, page),
);

export const UpdateFeaturedReviewUseCase = profileUseCase((repository, request: UpdateRequest) =>
  repository.updateFeaturedReview(request),
);

export const [updateFeaturedReviewActionAtom, updateFeaturedReviewResultAtom] = requestAtoms(
  (invoke, request: UpdateRequest) => invoke(UpdateFeaturedReviewUseCase, request),
);
