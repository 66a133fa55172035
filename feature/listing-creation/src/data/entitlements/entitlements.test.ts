import type { BuildProfileId } from '@core/env';
import type { Container } from '@core/injection';
import { AuthTokenRecord } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { waitFor } from '@testing-library/react-native';
import { type Atom, createStore } from 'jotai';
import { nkvPackageAppEnabledAtom } from '../../base/parameterAtoms';
import { excludeStateGroupAtom } from '../search/excludeStateGroupAtom';
import { asked, logIn, sandbox, signIn } from '../testing/signIn';
import { featuresResultAtom } from './featuresResultAtom';
import { listingCreationEntitlementsAtom } from './listingCreationEntitlementsAtom';

let container: Container;
let store: ReturnType<typeof createStore>;

async function open(profile?: BuildProfileId) {
  container = await signIn(profile);
  store = createStore();
  setUpContainer(store, container);
}
const shows: (() => void)[] = [];
const show = (atom: Atom<unknown>) => {
  const hide = store.sub(atom, () => {});
  shows.push(hide);
  return hide;
};
afterEach(() => {
  for (const hide of shows.splice(0)) hide();
});
const shown = (atom: Atom<unknown>, wanted: unknown) =>
  waitFor(() => expect(store.get(atom)).toEqual(wanted));
const answer = (features: object) =>
  sandbox.faults.order({
    request: 'entitlements',
    status: 200,
    body: { data: { entitlements: { products: { listingCreation: { features } } } } },
  });
const entitled = { features: { stateGroup: 'All', coverVideo: true } };

test.each<[BuildProfileId, string]>([
  ['sg', ''],
  ['orl', '&brand=orl'],
])('on %s, what the package holds is asked for once', async (profile, brand) => {
  await open(profile);

  const hide = show(listingCreationEntitlementsAtom);
  await shown(listingCreationEntitlementsAtom, entitled);
  hide();
  show(listingCreationEntitlementsAtom);
  await shown(listingCreationEntitlementsAtom, entitled);

  expect(asked('entitlements')).toEqual([
    `GET /entitlements/v1/readonly/agent/entitlements?agentId=1001&productKey=listingCreation${brand}`,
  ]);
});

test('a package for the other states leaves the Klang Valley out', async () => {
  await open('my');
  answer({ coverVideo: true });
  answer({ stateGroup: 'NKV' });
  show(listingCreationEntitlementsAtom);
  show(excludeStateGroupAtom);
  await shown(listingCreationEntitlementsAtom, { features: { coverVideo: true } });
  expect(store.get(excludeStateGroupAtom)).toBeUndefined();

  // What is stored does not say for which states it is, so that the service is asked again.
  store.set(nkvPackageAppEnabledAtom, true);

  await shown(excludeStateGroupAtom, 'kv');
  expect(asked('entitlements')).toHaveLength(2);
});

test('each agent has their own, and nobody has any without a login', async () => {
  await open();
  const tokens = container.get(AuthTokenRecord);
  show(listingCreationEntitlementsAtom);
  show(featuresResultAtom);
  await shown(listingCreationEntitlementsAtom, entitled);
  const features = expect.objectContaining({ 'upsell-experiment': true });
  await shown(featuresResultAtom, { status: 'success', data: features });

  tokens.delete();
  await shown(listingCreationEntitlementsAtom, undefined);
  await shown(featuresResultAtom, { status: 'success', data: undefined });

  answer({ stateGroup: 'NKV' });
  logIn(tokens, 1);
  await shown(listingCreationEntitlementsAtom, { features: { stateGroup: 'NKV' } });
  logIn(tokens, 0);
  await shown(listingCreationEntitlementsAtom, entitled);
  await shown(featuresResultAtom, { status: 'success', data: features });
  expect(asked('entitlements')).toHaveLength(2);
  expect(asked('public-listing')).toEqual([
    'GET /public-listing/v1/agent/1001/features',
    'GET /public-listing/v1/agent/1002/features',
  ]);
});
