import { ConnectionFailure } from '@core/http';
import { AgentProfileDao } from '@core/local-database';
import { Loading } from '@core/result';
import { listingsOf } from '../../../sandbox/data/listings';
import { launch, sandbox, until } from '../testing/sandbox';
import { getListingDetailsActionAtom, getListingDetailsResultAtom } from './listingDetailsAtoms';
import {
  agentNameAtom,
  agentProfileAtom,
  agentProfileResultAtom,
  carouselMediaAtom,
  loadActionAtom,
  packageTypeAtom,
} from './profileAtoms';
import { RefreshAgentProfileAction, refreshActionAtom, refreshResultAtom } from './refreshAtoms';

const profileRequest = 'GET /marketplace-bff/bff/agent/agent-profile';

test('the profile loads with its first reader and follows what is stored', async () => {
  const { store, container } = launch();
  expect(store.get(packageTypeAtom)).toBeUndefined();

  await until(store, agentProfileAtom, Boolean);
  expect(store.get(packageTypeAtom)).toBe('PLATINUM');

  await container.get(AgentProfileDao).upsertAgentProfile({ firstName: 'Ann', lastName: 'Lee' });
  await until(store, agentNameAtom, (name) => name === 'Ann Lee');
});

test('a failed load stays until it is tried again', async () => {
  const { store } = launch();
  sandbox.faults.order({ request: profileRequest, drop: true });
  const failed = await until(store, agentProfileResultAtom, (it) => it?.status === 'failure');
  expect(failed).toMatchObject({ exception: expect.any(ConnectionFailure) });

  store.set(loadActionAtom);

  expect(store.get(agentProfileResultAtom)).toEqual(Loading);
  await until(store, agentProfileAtom, Boolean);
});

const video = 'https://www.youtube.com/embed/a_b-c1d2e3F';
test.each([
  [[], 'https://youtu.be/a_b-c1d2e3F', [video]],
  [[], 'https://vimeo.com/1', ['https://vimeo.com/1']],
  [[], 'https://youtu.be/short', []],
  [[], null, []],
  [null, 'https://youtu.be/a_b-c1d2e3F', null],
])('a cover of %j with the older video %s is %j', async (backgroundMedia, link, cover) => {
  const { store, container } = launch();
  await until(store, agentProfileAtom, Boolean);

  const changes = { backgroundMedia, personalVideoLinkLegacy: link, jobTitle: 'Changed' };
  await container.get(AgentProfileDao).upsertAgentProfile(changes);
  await until(store, agentProfileAtom, (profile) => profile?.jobTitle === 'Changed');

  expect(store.get(carouselMediaAtom)?.map(({ mediaUrl }) => mediaUrl) ?? null).toEqual(cover);
});

test('a refresh ends in success or failure, which can be forgotten', async () => {
  const { store } = launch();
  sandbox.faults.order({ request: profileRequest, status: 500 });

  await store.set(refreshActionAtom, RefreshAgentProfileAction.Refresh);
  expect(store.get(refreshResultAtom)?.status).toBe('failure');
  store.set(refreshActionAtom, RefreshAgentProfileAction.Reset);
  expect(store.get(refreshResultAtom)).toBeUndefined();

  await store.set(refreshActionAtom, RefreshAgentProfileAction.Refresh);
  expect(store.get(refreshResultAtom)?.status).toBe('success');
});

test('the details of a listing are those of the last one asked for', async () => {
  const { store } = launch();
  const [first, second] = listingsOf(sandbox.world).map(({ id }) => ({ listingId: id }));
  if (!first || !second) throw new Error('The world has no listings.');

  await Promise.all([
    store.set(getListingDetailsActionAtom, first),
    store.set(getListingDetailsActionAtom, second),
  ]);

  expect(store.get(getListingDetailsResultAtom)).toMatchObject({ data: { id: second.listingId } });
});
