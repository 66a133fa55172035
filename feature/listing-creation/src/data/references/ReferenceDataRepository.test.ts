import { firstValueFrom } from 'rxjs';
import { asked, sandbox, signIn } from '../testing/signIn';
import { ReferenceDataRepository, transformRooms } from './ReferenceDataRepository';

test('the tables are fetched once, also when the first attempt fails or two ask at once', async () => {
  const references = (await signIn()).get(ReferenceDataRepository);
  const fetch = () => firstValueFrom(references.fetchIfEmpty());
  sandbox.faults.order({ request: 'references', drop: true });
  await expect(fetch()).rejects.toThrow();

  await Promise.all([fetch(), fetch()]);
  await fetch();

  expect(asked('listings-wrapper')).toHaveLength(2);
  const furnishings = await references.get(['furnishings']);
  const codes = furnishings.map(({ code }) => code);
  expect(codes.length).toBeGreaterThan(1);
  expect(new Set(codes).size).toBe(codes.length);
  expect(await references.get(['none'])).toEqual([]);
});

test.each([
  ['3', '3 Bedrooms', '3'],
  ['5', ' 5+ rooms ', '5+'],
  ['0', 'No rooms', '0'],
  ['-1', 'Studio 1', 'Studio 1'],
  ['6', undefined, ''],
])('rooms of the code %s, "%s", are shown as "%s"', (code, description, shown) => {
  const entry = { code, description, parentCode: 'a' };

  expect(transformRooms(entry, 'bedrooms')).toEqual({
    ...entry,
    description: shown,
    type: 'bedrooms',
  });
});
