import type { BuildProfileId } from '@core/env';
import { firstValueFrom } from 'rxjs';
import { sandbox, signIn } from '../testing/signIn';
import { LoadLocationSuggestionsUseCase } from './LoadLocationSuggestionsUseCase';
import { LoadProjectUseCase } from './LoadProjectUseCase';

const lastQuery = () => {
  const { line = '', headers = {} } = sandbox.requests.at(-1) ?? {};
  return { query: Object.fromEntries(new URLSearchParams(line.split('?')[1])), headers };
};

test.each<[BuildProfileId, string, object]>([
  ['sg', 'vodi', { 'x-region': 'sg', 'x-brand': 'vd' }],
  ['th', 'vdth', { 'x-region': 'th', 'x-brand': 'vd' }],
  ['orl', 'vdmy', { 'x-region': 'my', 'x-brand': 'orl' }],
])('on %s, projects are searched in %s', async (profile, marketplace, headers) => {
  const projects = (await signIn(profile)).get(LoadProjectUseCase);
  const search = { location: 'Suites', projectTypeGroupExclude: ['COMMERCIAL', 'OTHERS'] };

  const found = await firstValueFrom(projects.invoke(search));

  expect(found).toMatchObject({ data: [{ displayText: { en: expect.stringMatching(/Suites/) } }] });
  expect(lastQuery()).toMatchObject({
    headers: { ...headers, 'x-source': 'mobile', 'accept-language': 'en-GB' },
    query: {
      ...{ query: 'Suites', marketplace, objectType: 'PROPERTY', projectSource: 'allProjects' },
      ...{ limit: '20', t: expect.any(String), propertyTypeGroupExclude: 'COMMERCIAL,OTHERS' },
    },
  });
  expect(lastQuery().query).not.toHaveProperty('excludeStateGroup');
});

test('places are suggested, without those that the package leaves out', async () => {
  const places = (await signIn('my')).get(LoadLocationSuggestionsUseCase);
  const search = { searchText: 'selangor' };

  expect(await firstValueFrom(places.invoke(search))).toMatchObject({
    data: [{ displayText: { en: 'Selangor' }, meta: { location: { level300: 'selangor' } } }],
  });
  const others = await firstValueFrom(places.invoke({ ...search, excludeStateGroup: 'kv' }));
  expect(others).toMatchObject({ data: [] });
});
