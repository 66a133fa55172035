import { getStateDataFromAutoSuggestionItem } from './getStateDataFromAutoSuggestionItem';

test.each([
  ['A1, A2, D, S', 'Bangsar, Brickfields, Lembah Pantai, Kuala Lumpur', ['Bangsar', 'Brickfields']],
  ['D, S', 'Lembah Pantai, Kuala Lumpur', []],
])('the suggestion %j splits into state, district and areas', (objectId, displayText, areas) => {
  const places = getStateDataFromAutoSuggestionItem({ objectId, displayText });

  expect(places.state).toEqual({ code: 'S', description: 'Kuala Lumpur' });
  expect(places.district).toEqual({ code: 'D', description: 'Lembah Pantai' });
  expect(places.areas.map((area) => area.description)).toEqual(areas);
});
