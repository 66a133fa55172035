import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { FieldName, type ListingRuleEntity } from '@core/local-database';
import { failure, type Result, success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { defer, type Observable } from 'rxjs';
import { ListingRepository } from '../../data/listing/ListingRepository';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { isFieldVisible } from '../../data/rules/isFieldVisible';
import { ListingRuleRepository } from '../../data/rules/ListingRuleRepository';
import { breaksRule } from './breaksRule';
import type { TextOfListing } from './TextOfListing';

/** The rules that an agent can be told about. */
const messages = new Map([
  ['allowedCharacters', 'headline_unsupported_character_error'],
  ['allowedCharactersWithThai', 'headline_unsupported_character_error'],
  ['maxDigitSequence', 'headline_phone_number_error'],
  ['punctuationPosition', 'headline_punctuation_error'],
  ['punctuationPositionWithThai', 'headline_punctuation_error'],
  ['onlyFirstLetterInWordCapitalized', 'headline_abbreviation_error'],
  ['noRepetitiveWords', 'headline_repetitive_word_error'],
]);

/** Whether a headline can be published. The message of its failure is the key of a text. */
export class ValidateHeadlineUseCase extends ObservableUseCase<[TextOfListing], undefined> {
  constructor(
    private readonly listings: ListingRepository,
    private readonly rules: ListingRuleRepository,
    private readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  execute({
    id,
    isPrimary = true,
    isRequired = false,
  }: TextOfListing): Observable<Result<undefined>> {
    const isThai = this.buildProfile === BuildProfile.Thailand;
    return defer(async () => {
      if (!isThai && !isPrimary && !isRequired) return success();

      const [rules, config] = await Promise.all([
        this.rules.get([isThai && isPrimary ? 'headlineTH' : 'headline']),
        this.listings.getListingConfig(),
      ]);
      const draft = await this.listings.get(id);
      const field = isPrimary ? FieldName.PrimaryHeadlineText : FieldName.SecondaryHeadlineText;
      const isClosed = draft.listingEditPermissions?.[ListingEditPermissionsKey.Headline] === false;
      if (isClosed || (!isRequired && !isFieldVisible(field, draft, config))) return success();

      const message = await this.messageFor(draft[field], isPrimary || isRequired, rules);
      return message ? failure(new Error(message)) : success();
    });
  }

  onException() {}

  /** The name of the first rule that a headline breaks. */
  validateHeadline(rules: ListingRuleEntity[], headline: string | null) {
    return headline
      ? rules.find(({ steps }) => breaksRule(headline, steps ?? []))?.name
      : undefined;
  }

  private async messageFor(
    headline: string | null,
    isRequired: boolean,
    rules: ListingRuleEntity[],
  ) {
    if (!headline) return isRequired && 'empty_error';
    if (headline.trim().length < 10) return 'headline_minimum_character_error';
    if (headline.length > 70) return 'headline_max_character_error';

    const known = rules.filter(({ name }) => messages.has(name ?? ''));
    const broken = this.validateHeadline(known, headline);
    if (broken) return messages.get(broken);
    return (
      (await this.listings.checkRacistWord('headline', headline)) && 'description_racist_error'
    );
  }
}
injects(ValidateHeadlineUseCase, [ListingRepository, ListingRuleRepository, buildProfileId]);
