import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { qualityScoresOf } from './QualityScores';
import { getTopSuggestionOfHighestWeight, IDEAL_QUALITY_SCORE, scoresOf } from './suggestions';

const nothing = Object.fromEntries(IDEAL_QUALITY_SCORE.sg.map(({ key }) => [key, 0]));
const keysOf = (...question: Parameters<typeof getTopSuggestionOfHighestWeight>) =>
  getTopSuggestionOfHighestWeight(...question).map(({ key }) => key);

test('the criteria that count most come first, where they concern the property', () => {
  expect(keysOf([], 'sg', nothing, null)).toEqual(['3_user_photos', 'min_psu', 'location']);
  expect(keysOf([], 'sg', { price: 1 }, null)).toEqual([]);
  expect(
    [null, 'L', 'N', undefined].map((group) => keysOf([], 'sg', { landarea: 0 }, group).length),
  ).toEqual([1, 1, 0, 0]);
  expect(Object.values(IDEAL_QUALITY_SCORE).map(({ length }) => length)).toEqual([18, 17, 16]);
});

test('what the service says takes the place of what the app knows', async () => {
  const criteria = qualityScoresOf(await launchWithAgent());
  await criteria.fetchQualityScores();

  expect(criteria.data).toContainEqual({
    key: 'floorplans',
    weight: 5,
    step: 'media',
    field: 'floorplans',
    property_type_group: [],
  });
  expect(keysOf(criteria.data, 'sg', { ...nothing, location: 1 }, 'N', 2)).toEqual([
    '3_user_photos',
    'min_psu',
  ]);
});

test('a listing is measured by what it shows', () => {
  const photos = [{ id: 1 }, { id: 2 }, { id: 3 }];
  expect(scoresOf({ media: { listing: photos }, price: { value: 1 } })).toMatchObject({
    '3_user_photos': 1,
    floorplans: 0,
    price: 1,
    min_psu: 1,
  });
});
