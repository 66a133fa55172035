import { BuildProfile, type BuildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { FieldName } from '@core/local-database';
import { failure, type Result, success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { defer, type Observable } from 'rxjs';
import { PostalCodeValidationResource } from '../../data/geocoding/PostalCodeValidationResource';
import { ListingRepository } from '../../data/listing/ListingRepository';
import { isFieldVisible } from '../../data/rules/isFieldVisible';

export const getPostalCodeMaxLength = (profile: BuildProfileId) =>
  profile === BuildProfile.Singapore ? 6 : 5;

export class InvalidPostalCode extends Error {}

/** Found before, and not asked for again with each step that the agent takes. */
const foundCodes = new Set<string>();

/** Whether the country has a place with the draft's postal code, if there is one. */
export class ValidatePostalCodeUseCase extends ObservableUseCase<[id: string], undefined> {
  constructor(
    private readonly listings: ListingRepository,
    private readonly postalCodes: PostalCodeValidationResource,
  ) {
    super();
  }

  execute(id: string): Observable<Result<undefined>> {
    return defer(async () => {
      const [draft, config] = await Promise.all([
        this.listings.get(id),
        this.listings.getListingConfig(),
      ]);
      const code = draft.postalCode?.trim();
      const isAsked = code && !foundCodes.has(code);
      if (!isAsked || !isFieldVisible(FieldName.PostalCode, draft, config)) return success();

      const { status } = await this.postalCodes.validate(code);
      if (status === 'ZERO_RESULTS') return failure(new InvalidPostalCode());
      if (status === 'OK') foundCodes.add(code);
      return success();
    });
  }

  onException() {}
}
injects(ValidatePostalCodeUseCase, [ListingRepository, PostalCodeValidationResource]);
