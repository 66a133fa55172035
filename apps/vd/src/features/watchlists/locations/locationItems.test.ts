import { getStateDataFromAutoSuggestionItem } from '@vd/base/utilities/locations/getStateDataFromAutoSuggestionItem';
import { fromDistricts, fromHDBEstates, fromState, fromSuggestion } from './locationItems';

const place = (code: string) => ({ code, description: `Place ${code}` });

test('chosen places keep their codes where the criteria look for them', () => {
  expect(fromDistricts([place('01'), place('02')])).toMatchObject({
    objectId: '01, 02',
    displayText: '01 Place 01, 02 Place 02',
  });
  expect(fromHDBEstates([place('3')])).toMatchObject({ objectId: 'Place 3', extraValues: '3' });
});

test.each([[[place('A1'), place('A2')]], [[]]])(
  'a state with the areas %j can be read back',
  (areas) => {
    const item = fromState(place('S'), place('D'), areas);
    expect(getStateDataFromAutoSuggestionItem(item)).toEqual({
      state: place('S'),
      district: place('D'),
      areas,
    });
  },
);

test.each([
  [{ properties: [{ latitude: 0, longitude: 2 }], centerLatitude: 9 }, 0, 2],
  [{ properties: { latitude: 1 }, centerLatitude: 3, centerLongitude: 4 }, 3, 4],
  [{ centerLatitude: '1.3', centerLongitude: ' 103.8' }, 1.3, 103.8],
  [{ centerLatitude: '', centerLongitude: 'east' }, undefined, undefined],
  [{}, undefined, undefined],
])('the suggestion %j lies at %s, %s', (suggestion, latitude, longitude) => {
  const { centerLatitude, centerLongitude } = fromSuggestion(suggestion);
  expect([centerLatitude, centerLongitude]).toEqual([latitude, longitude]);
});
