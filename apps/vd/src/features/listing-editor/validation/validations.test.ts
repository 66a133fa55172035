import { Config } from '@core/env';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import type { ListingDocument } from '../document/ListingDocument';
import { buildRules } from '../rules/buildRules';
import { defaultPosition } from '../rules/marketRules';
import type { ValidationEntry } from '../rules/RulesConfiguration';
import { editListingOf } from '../stores/editListingOf';
import { Condition } from './Condition';
import { createValidation } from './createValidation';
import { getMinPricePerSizeValue } from './limits';
import { minFloorSizeValidation } from './minFloorSizeValidation';
import { fillErrorWithValues } from './validateField';

afterEach(() => jest.restoreAllMocks());

const check = (entry: ValidationEntry, value: unknown, listing: ListingDocument = {}) =>
  createValidation(entry, 'tag')?.isValid(value, listing, [{ code: 'N', description: 'North' }]);

const photos = (...codes: string[]) => [codes.map((statusCode, id) => ({ id, statusCode }))];

test.each<[condition: keyof typeof Condition, limit: unknown, right: unknown[], wrong: unknown[]]>([
  [
    'IsGreaterThan',
    100,
    [undefined, '100', '100.9', { value: '99' }],
    ['101', '', ['1', '0', '1']],
  ],
  ['IsSmallerThan', 0.5, [undefined, '0.5', '12.9abc'], ['0.49', '']],
  ['NotEquals', '', ['a', ['a'], { value: 5 }, 0], [undefined, null, '', [], {}, { value: '' }]],
  ['Equals', ['A', 'B'], ['A', 'B'], ['C', undefined]],
  ['MaxLength', 3, [undefined, 'abc', { value: '123' }], ['abcd']],
  ['Regex', '^\\d{6}$', ['', '460112'], ['46011']],
  ['ValueInData', '', ['N', ['N'], undefined], ['S', ['N', 'S']]],
  ['AtLeastThreePhoto', '', [photos('ACT', 'ACT', 'ACT')], [photos('ACT', 'ACT', 'SUSP'), []]],
  [
    'HeadlineRegexCapital',
    '^(?![A-Z]{6})',
    ['Bright, quiet FLAT', undefined],
    ['Bright AMAZING flat'],
  ],
])('%s %j', (condition, value, right, wrong) => {
  const is = Condition[condition];
  expect(right.filter((one) => check({ is, value }, one) !== true)).toEqual([]);
  expect(wrong.filter((one) => check({ is, value }, one) !== false)).toEqual([]);
});

test('`is` counts before `should`, and an unknown condition checks nothing', () => {
  const both = { is: Condition.MaxLength, should: Condition.MinLength, value: 2 };
  expect(createValidation(both, 'tag')).toMatchObject({ is: 'maxLength', compareType: 'is' });
  expect(createValidation(undefined, 'tag')).toBeUndefined();
  expect(createValidation({ value: 2 }, 'tag')).toBeUndefined();
});

test('a price has to suit the size, unless it is on ask', () => {
  const listing = (price: ListingDocument['price'], size?: string) => ({
    typeCode: 'SALE',
    price,
    sizes: { floorArea: [{ value: size }] },
  });
  expect([
    minFloorSizeValidation(listing({ value: 50_000 }, '1000')),
    minFloorSizeValidation(listing({ value: 49_990 }, '1000')),
    minFloorSizeValidation(listing({ value: 1, type: { code: 'POA' } }, '1000')),
    minFloorSizeValidation(listing({ value: 1 })),
    minFloorSizeValidation(listing({ value: 0 })),
  ]).toEqual([true, false, true, true, false]);
  expect([undefined, 'RENT', 'OPT'].map((type) => getMinPricePerSizeValue(type))).toEqual([
    50, 0.25, 50,
  ]);
});

test.each([
  ['{0} is above {1}. {0}', '1234567', 'price', 'Price is above 1,234,567. {0}'],
  ['{0} is above {1}.', 70, undefined, 'Price is above 70.'],
  ['{0} is above {1}.', 0, 'price', 'Price is above {1}.'],
] as const)('fills "%s" with %s', (template, value, type, message) => {
  expect(fillErrorWithValues(template, 'Price', value, type)).toBe(message);
});

describe('checks that ask a service', () => {
  const words = { is: Condition.RasistWords, value: 'title' };
  const request = 'POST /content-validator/v1/sg/contents/contains/wordLists/racist';

  test('a text passes unless the service refuses it', async () => {
    await launchWithAgent();

    expect(await check(words, 'Near the sea')).toBe(true);
    expect(await check(words, 'Locals only')).toBe(false);
    sandbox.faults.order({ request, status: 500 });
    expect(await check(words, 'Near the sea')).toBe(true);
    sandbox.faults.order({ request, status: 403, body: { statusCode: 403 } });
    expect(await check(words, 'Near the sea')).toBe(false);
  });

  const postalCode: ValidationEntry = {
    should: Condition.PostalCode,
    onAction: { errorMessage: { en: 'Unknown.', th: 'ไม่รู้จัก' } },
  };

  test('a listing moves to its postal code, which needs no description of the place', async () => {
    const editor = editListingOf(await launchWithAgent());
    editor.listing = { location: { postalCode: '449281', ...defaultPosition } };
    const act = jest.fn();
    const validation = createValidation(postalCode, 'postalCodeKnown');

    expect(await validation?.isValid('449281', editor.listing, [], act)).toBe(true);
    expect(editor.listing.location).toEqual({
      postalCode: '449281',
      latitude: 1.3027,
      longitude: 103.9071,
    });
    expect([editor.isPostalCodeValid, editor.hasUnsavedData]).toEqual([true, true]);
    expect(act).toHaveBeenCalledWith('hidden', expect.arrayContaining(['district', 'top']), true);
    const { headers } = sandbox.requests.at(-1) ?? {};
    expect(headers?.authorization).toBeUndefined();
  });

  test.each(['my', 'th'] as const)(
    'in %s a listing moves to its postal code, and one that nobody knows is taken',
    async (market) => {
      const editor = editListingOf(await launchWithAgent());
      jest.replaceProperty(Config, 'COUNTRY', market);
      editor.listing = { location: { postalCode: '10050', ...defaultPosition } };
      const { validationMap, fieldsMap } = buildRules(market, 'en');
      expect(fieldsMap.postalCode?.validations).toContain('postalCodeKnown');
      const validation = createValidation(validationMap.postalCodeKnown, 'postalCodeKnown');
      const results = [{ geometry: { location: { lat: 5.4, lng: 100.3 } } }];
      const request = 'geocode';
      sandbox.faults.order({ request, status: 200, body: { status: 'OK', results } });
      const act = jest.fn();

      await validation?.isValid('10050', editor.listing, [], act);
      expect(editor.listing.location).toMatchObject({ latitude: 5.4, longitude: 100.3 });
      expect(act).not.toHaveBeenCalled();
      sandbox.faults.order({ request, status: 500 });
      await validation?.isValid('10051', editor.listing, [], act);
      expect(validation?.actionFor('10051')).toBeUndefined();
    },
  );

  test('only the failed run blames the service', async () => {
    await launchWithAgent();
    const validation = createValidation(postalCode, 'postalCodeKnown');
    sandbox.faults.order({ request: 'GET /geocoding/geocode', status: 500 });

    expect(await validation?.isValid('449281', {})).toBe(false);
    expect(validation?.actionFor('449281')?.errorMessage).toEqual({
      en: 'Server error, please try again in sometime.',
      th: 'ไม่รู้จัก',
    });
    expect(await validation?.isValid('000000', {})).toBe(false);
    expect(validation?.actionFor('000000')?.errorMessage?.en).toBe('Unknown.');
  });
});
