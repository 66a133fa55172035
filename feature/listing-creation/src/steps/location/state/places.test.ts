import { failure, success } from '@core/result';
import { waitFor } from '@testing-library/react-native';
import { nkvPackageAppEnabledAtom } from '../../../base/parameterAtoms';
import { asked, sandbox } from '../../../data/testing/signIn';
import { openLocation } from '../testing/openLocation';
import { setCitiesResultAtom, setStatesResultAtom, setTownshipsResultAtom } from './placeLists';
import * as places from './places';

const namesOf = (options: { name: string }[]) => options.map(({ name }) => name);
const levelRequests = () => asked('geo').map((line) => line.split('/level/')[1]);

test('another state has other cities, and takes the old ones out of the draft', async () => {
  const wizard = await openLocation('my', {
    state: 'selangor',
    stateText: 'Selangor of the project',
    city: 'puchong',
    township: 'bandar-puteri',
  });
  const { store, draft, show, holds } = wizard;
  show(places.setStateResultAtom, places.townshipUIAtom);
  await holds(places.cityUIAtom, expect.objectContaining({ displayValue: 'Puchong' }));
  expect(store.get(places.stateUIAtom).displayValue).toBe('Selangor of the project');
  await waitFor(() =>
    expect(namesOf(store.get(places.townshipUIAtom).options)).toEqual(['Bandar Puteri', 'Other']),
  );

  store.set(places.setStateActionAtom, 'johor');

  await holds(places.stateUIAtom, expect.objectContaining({ displayValue: 'Johor' }));
  await waitFor(() =>
    expect(namesOf(store.get(places.cityUIAtom).options)).toContain('Johor Bahru'),
  );
  expect(namesOf(store.get(places.cityUIAtom).options)).not.toContain('Puchong');
  expect(await draft()).toMatchObject({ state: 'johor', city: null, township: null });
  expect(namesOf(store.get(places.townshipUIAtom).options)).toEqual(['Other']);
});

test('a city is known by its number, and may have no townships', async () => {
  const { holds } = await openLocation('my', { state: '307', city: '30712' });
  await holds(places.cityUIAtom, expect.objectContaining({ displayValue: 'Georgetown' }));
  const pageInfo = expect.objectContaining({ limit: 500 }); // of a page that has loaded
  await holds(setTownshipsResultAtom, success({ results: [], pageInfo }));
});

test('no places are asked for before it is known where they lie', async () => {
  const { holds } = await openLocation('my');
  await holds(places.cityUIAtom, expect.objectContaining({ options: [] }));
  await holds(places.districtsListAtom, []);
  await holds(places.stateUIAtom, expect.objectContaining({ options: expect.any(Array) }));
  expect(levelRequests().filter((line) => !line?.startsWith('300'))).toEqual([]);
});

test('a list that did not load is a failure', async () => {
  const { holds } = await openLocation('my', { state: 'johor' });
  sandbox.faults.order({ request: 'GET /geo/v1/public/geo/locations/level/600', status: 500 });
  await holds(setCitiesResultAtom, failure(expect.any(Error)));
});

const flags = [
  places.shouldShowNkvKvStateModalAtom,
  places.shouldAutoClearNkvKvDraftStateAtom,
  places.shouldAutoClearNkvKvDraftVerifiedLocationAtom,
];
test.each([
  ['a delisted listing', { statusCode: 'DEL' }, [true, false, false]],
  ['a draft', { statusCode: 'DRAFT' }, [false, true, false]],
  ['a draft in a project', { statusCode: 'DRAFT', projectIsVerified: true }, [false, false, true]],
  ['an active listing', { statusCode: 'ACT' }, [false, false, false]],
  ['a new listing', {}, [false, false, false]],
  ['a draft in another state', { statusCode: 'DRAFT', state: 'johor' }, [false, false, false]],
])('agents without the Klang Valley: %s there', async (_name, answers, wanted) => {
  const { store, show } = await openLocation('my', { state: 'selangor', ...answers });
  const products = { listingCreation: { features: { stateGroup: 'NKV' } } };
  const body = { data: { entitlements: { products } } };
  sandbox.faults.order({ request: 'entitlements', status: 200, body });
  store.set(nkvPackageAppEnabledAtom, true);
  show(...flags, setStatesResultAtom);

  await waitFor(() => expect(levelRequests()).toContainEqual(expect.stringMatching(/^300.*nonkl/)));
  await waitFor(() => expect(store.get(setStatesResultAtom)).toMatchObject({ status: 'success' }));
  await waitFor(() => expect(flags.map((flag) => store.get(flag))).toEqual(wanted));
});
