import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { FieldName } from '@core/local-database';
import { failure, type Result, success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { defer, type Observable } from 'rxjs';
import { ListingRepository } from '../../data/listing/ListingRepository';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { isFieldVisible } from '../../data/rules/isFieldVisible';
import type { TextOfListing } from './TextOfListing';

export const descriptionMinWordCount = 20;

/** Whether a description can be published; false for a second one that nobody asks for. */
export class ValidateDescriptionUseCase extends ObservableUseCase<[TextOfListing], boolean> {
  constructor(
    private readonly listings: ListingRepository,
    private readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  execute({
    id,
    isPrimary = true,
    isRequired = false,
  }: TextOfListing): Observable<Result<boolean>> {
    const isThai = this.buildProfile === BuildProfile.Thailand;
    return defer(async () => {
      if (!isThai && !isPrimary && !isRequired) return success(false);

      const [draft, config] = await Promise.all([
        this.listings.get(id),
        this.listings.getListingConfig(),
      ]);
      const field = isPrimary
        ? FieldName.PrimaryDescriptionText
        : FieldName.SecondaryDescriptionText;
      const isClosed =
        draft.listingEditPermissions?.[ListingEditPermissionsKey.Description] === false;
      if (isClosed || (!isRequired && !isFieldVisible(field, draft, config))) return success(true);

      const description = draft[field];
      if (!description && !isPrimary && !isRequired) return success(false);
      const message = await this.messageFor(description);
      return message ? failure(new Error(message)) : success(true);
    });
  }

  onException() {}

  private async messageFor(description: string | null) {
    if (!description) return 'empty_error';
    if (description.length > 2000) return 'description_max_length_error';
    if (description.trim().split(/\s+/).length < descriptionMinWordCount)
      return 'description_min_word_error';
    return (
      (await this.listings.checkRacistWord('description', description)) &&
      'description_racist_error'
    );
  }
}
injects(ValidateDescriptionUseCase, [ListingRepository, buildProfileId]);
