import { mapCityNodeToSearchResult, mapNodeToSearchResult } from './searchResults';

const location = { address: '7, JALAN SS 2/24', projectName: 'SS 2', city: 'PETALING JAYA' };

test.each([
  [['SEMI-D', 'FLAT'], 'PROJECT', 'RESIDENTIAL', 'Township', 'SS 2'],
  [['CONDOMINIUM'], 'PROJECT', 'RESIDENTIAL', 'Project', 'SS 2'],
  [[], 'PROJECT', 'AGRICULTURE', 'Township', 'SS 2'],
  [['CONDOMINIUM'], 'ADDRESS', 'RESIDENTIAL', 'Address', '7, Jalan SS 2/24'],
] as const)('%j as %s in %s is a %s', (propertyType, type, sector, tag, title) => {
  const node = { type, location, property: { propertyType: [...propertyType] } };

  expect(mapNodeToSearchResult(node, 2, sector)).toMatchObject({
    id: 'PROJECT-2',
    tag,
    title,
    description: 'Petaling Jaya',
    city: 'PETALING JAYA',
  });
});

test('a city is described by its state', () => {
  const node = { location: { city: 'KLANG', state: 'SELANGOR' } };
  expect(mapCityNodeToSearchResult(node, 0)).toMatchObject({
    id: 'CITY-0',
    title: 'Klang',
    description: 'Selangor',
  });
});
