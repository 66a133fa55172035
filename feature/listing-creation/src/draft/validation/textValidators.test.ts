import type { BuildProfileId } from '@core/env';
import { ListingRuleDao, NonPersistentDatabase } from '@core/local-database';
import { firstValueFrom } from 'rxjs';
import type { ListingRuleRepository } from '../../data/rules/ListingRuleRepository';
import type { TextOfListing } from './TextOfListing';
import { type Draft, listingsWith } from './testing/listingsWith';
import { ValidateDescriptionUseCase } from './ValidateDescriptionUseCase';
import { ValidateHeadlineUseCase } from './ValidateHeadlineUseCase';

const checkRacistWord = jest.fn(async (_kind: string, text: string) => text.includes('slur'));
beforeEach(() => checkRacistWord.mockClear());

const secondary = { isPrimary: false };
const crossListed = { isPrimary: false, isRequired: true };

/** Each word must begin with a capital letter, as the service puts it; and one rule without a text. */
const words = (name: string, field: string, regex: string) => ({
  name,
  field,
  steps: [
    { type: 'split', regex: ' ' },
    { type: 'neg-regex', regex },
  ],
});
const rules = [
  words('onlyFirstLetterInWordCapitalized', 'headline', '^[a-z]'),
  words('punctuationPositionWithThai', 'headlineTH', '^!'),
  words('unheardOf', 'headline', '^Odd'),
];

async function findingOfHeadline(
  draft: Draft,
  text: Partial<TextOfListing>,
  profile: BuildProfileId,
) {
  const dao = new ListingRuleDao(new NonPersistentDatabase('app'));
  await dao.inserts(...rules.map((rule) => (row: object) => void Object.assign(row, rule)));
  const listings = Object.assign(
    await listingsWith(draft, ['secondaryHeadlineText'].slice(profile === 'th' ? 1 : 0)),
    { checkRacistWord },
  );
  const validator = new ValidateHeadlineUseCase(
    listings,
    dao as unknown as ListingRuleRepository,
    profile,
  );
  return messageIn(await firstValueFrom(validator.invoke({ id: '1', ...text })));
}

const messageIn = (result: { status: string; exception?: unknown; data?: unknown }) =>
  result.exception instanceof Error ? result.exception.message : (result.data ?? result.status);

const headline = 'Bright Flat';
test.each<[Draft, Partial<TextOfListing>, BuildProfileId, finding: string]>([
  [{}, {}, 'sg', 'empty_error'],
  [{ listingEditPermissions: { headlines: false } }, {}, 'sg', 'success'],
  [{ primaryHeadlineText: ' '.repeat(12) }, {}, 'sg', 'headline_minimum_character_error'],
  [{ primaryHeadlineText: 'A'.repeat(70) }, {}, 'sg', 'success'],
  [{ primaryHeadlineText: `${'A'.repeat(70)} ` }, {}, 'sg', 'headline_max_character_error'],
  [{ primaryHeadlineText: 'Bright slur flat' }, {}, 'sg', 'headline_abbreviation_error'],
  [{ primaryHeadlineText: 'Odd Bright Flat' }, {}, 'sg', 'success'],
  [{ primaryHeadlineText: 'Odd Flat Aslur' }, {}, 'sg', 'description_racist_error'],
  [{ primaryHeadlineText: 'bright flat !' }, {}, 'th', 'headline_punctuation_error'],
  [{ primaryHeadlineText: 'bright flat' }, {}, 'th', 'success'],
  [{ secondaryHeadlineText: 'x' }, secondary, 'my', 'success'],
  [{ primaryHeadlineText: headline }, crossListed, 'my', 'empty_error'],
  [{ secondaryHeadlineText: 'x' }, crossListed, 'my', 'headline_minimum_character_error'],
  [{}, secondary, 'th', 'success'],
  [{ secondaryHeadlineText: 'bright flat' }, secondary, 'th', 'headline_abbreviation_error'],
])('the headline of %j, %j in %s: %s', async (draft, text, profile, finding) => {
  expect(await findingOfHeadline(draft, text, profile)).toBe(finding);
  const isAsked = finding === 'description_racist_error' || finding === 'success';
  if (!isAsked) expect(checkRacistWord).not.toHaveBeenCalled();
});

const wordsOf = (count: number) => Array(count).fill('home').join(' \n');
test.each<[string, Draft, Partial<TextOfListing>, BuildProfileId, finding: unknown]>([
  ['nothing', {}, {}, 'sg', 'empty_error'],
  ['a closed text', { listingEditPermissions: { descriptions: false } }, {}, 'sg', true],
  ['blanks', { primaryDescriptionText: '  ' }, {}, 'sg', 'description_min_word_error'],
  ['19 words', { primaryDescriptionText: wordsOf(19) }, {}, 'sg', 'description_min_word_error'],
  ['20 words', { primaryDescriptionText: `${wordsOf(20)} ` }, {}, 'sg', true],
  [
    '2001 letters',
    { primaryDescriptionText: 'x'.repeat(2001) },
    {},
    'sg',
    'description_max_length_error',
  ],
  [
    'a slur',
    { primaryDescriptionText: `${wordsOf(20)} slur` },
    {},
    'sg',
    'description_racist_error',
  ],
  ['a second one that is not asked for', { secondaryDescriptionText: 'x' }, secondary, 'my', false],
  ['no second one on both portals', {}, crossListed, 'my', 'empty_error'],
  ['no English one', {}, secondary, 'th', false],
  [
    'a short English one',
    { secondaryDescriptionText: 'x' },
    secondary,
    'th',
    'description_min_word_error',
  ],
])('the description of %s', async (_, draft, text, profile, finding) => {
  const listings = Object.assign(await listingsWith(draft), { checkRacistWord });
  const validator = new ValidateDescriptionUseCase(listings, profile);
  expect(messageIn(await firstValueFrom(validator.invoke({ id: '1', ...text })))).toBe(finding);
});
