import { sharing } from '@platform/sharing';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert, RefreshControl } from 'react-native';
import { profilesOf } from '../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../state/profileAtoms';
import { refreshResultAtom } from '../state/refreshAtoms';
import { launch, sandbox, until } from '../testing/sandbox';
import { showInProfile, track } from '../testing/showInProfile';
import { AgentProfile } from './AgentProfile';

const user = userEvent.setup();

async function open() {
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, <AgentProfile />);
  return store;
}

test.each([
  ['PLATINUM', false],
  ['BRONZE', true],
])('the page of a %s agent offers a larger package: %s', async (packageType, isOffered) => {
  Object.assign(profilesOf(sandbox.world).get(1001)?.agent ?? {}, { packageType });

  await open();

  expect(screen.getByRole('heading', { name: /^Mei Lin .*, Verified agent$/ })).toBeVisible();
  expect(screen.queryAllByText('Upgrade your package')).toHaveLength(Number(isOffered));
  expect(screen.queryAllByText('Content guidelines')).toHaveLength(Number(!isOffered));
  // There is nothing to scroll to on the page that offers one.
  expect(screen.queryAllByRole('button', { name: /46 trans/ })).toHaveLength(Number(!isOffered));
  expect(track).toHaveBeenCalledWith('agent_profile_page', {
    action: 'landing',
    eventData: { eventData: { agent_id: 1001, package_type: packageType } },
  });
});

/** Every text and number of a record but its ids. */
function emptied(value: unknown, key = ''): unknown {
  if (Array.isArray(value)) return value.map((entry) => emptied(entry));
  if (value === null || typeof value !== 'object') return /id$/i.test(key) ? value : null;
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, emptied(one, name)]));
}

test('a profile whose entries say nothing still shows', async () => {
  const profile = profilesOf(sandbox.world).get(1001);
  Object.assign(profile ?? {}, emptied(profile));

  await open();

  expect(screen.getByTestId('event-card-9002')).toBeOnTheScreen();
});

test('an agent shares the address of the profile', async () => {
  const share = jest.spyOn(sharing, 'share').mockRejectedValue(new Error('No app takes it'));
  await open();

  await user.press(screen.getByRole('button', { name: 'Share' }));

  expect(share).toHaveBeenCalledWith({
    url: expect.stringMatching(/portal-web\/agent\/1001$/),
    title: 'Mei Lin Tan',
    email: sandbox.world.agents[0]?.user.email,
  });
});

test('a page that could not be refreshed stays, and says so', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const store = await open();
  sandbox.faults.order({ request: 'GET .*/agent-profile\\?', status: 500 });

  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await waitFor(() => expect(alert).toHaveBeenCalled());

  const [title, message, buttons] = alert.mock.lastCall ?? [];
  expect([title, message]).toEqual(['Refresh Error', 'The service answered with status 500.']);
  expect(screen.getByText('About Mei Lin')).toBeOnTheScreen();
  act(() => void buttons?.[0]?.onPress?.());
  expect(store.get(refreshResultAtom)).toBeUndefined();
});
