import { injects } from '@core/injection';
import { FieldName } from '@core/local-database';
import { failure, type Result, success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { defer, type Observable } from 'rxjs';
import { PostalCodeValidationResource } from '../../data/geocoding/PostalCodeValidationResource';
import { ListingRepository } from '../../data/listing/ListingRepository';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { isFieldVisible } from '../../data/rules/isFieldVisible';

export class InvalidPostalCode extends Error {}

/** Found before, and not asked for again with each step that the agent takes. */
const foundCodes = new Set<string>();

/**
 * Whether the country has a place with the postal code that the agent has typed, if there is one. Nobody
 * could correct that of a project, or of a listing on which it is closed.
 */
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
      const isTyped =
        !draft.projectIsVerified &&
        draft.listingEditPermissions?.[ListingEditPermissionsKey.PostalCode] !== false;
      const isAsked = isTyped && code && !foundCodes.has(code);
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
