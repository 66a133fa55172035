import { links } from '@platform/links';
import { act, screen, userEvent } from '@testing-library/react-native';
import { normalizeStoredSocialProfile } from '../../data/normalizeStoredSocialProfile';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, until } from '../../testing/sandbox';
import { showInProfile, track } from '../../testing/showInProfile';
import { SocialLinkList } from './SocialLinkList';

const open = jest.spyOn(links, 'open').mockResolvedValue(true);
const edit = jest.fn();
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

async function show(given?: Parameters<typeof normalizeStoredSocialProfile>[0]) {
  const socialProfiles = normalizeStoredSocialProfile(given);
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  jest.useFakeTimers();
  await showInProfile(
    store,
    <SocialLinkList socialProfiles={socialProfiles} navigateToEditDetailsScreen={edit} />,
  );
}

beforeEach(() => {
  open.mockClear();
  edit.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a foreign link opens after three seconds, unless the agent stays', async () => {
  await show({ instagramLink: ' https://www.instagram.com/mei ' });
  const icon = screen.getByRole('link', { name: 'Instagram' });

  await user.press(icon);
  pass(2000);
  await user.press(screen.getByText('Cancel'));
  pass(5000);
  expect(open).not.toHaveBeenCalled();

  await user.press(icon);
  pass(2900);
  expect(open).not.toHaveBeenCalled();
  pass(200);
  expect(open.mock.calls).toEqual([['https://www.instagram.com/mei']]);
  expect(track).toHaveBeenCalledWith('agent_profile_page', {
    action: 'click_profile_social_media',
    eventData: { eventData: expect.objectContaining({ socialMedia: 'Instagram' }) },
  });
});

test("a link to the operator's own site opens at once", async () => {
  await show({ website: 'https://agents.vandelo.example/mei' });

  await user.press(screen.getByRole('link', { name: 'Website' }));

  expect(open).toHaveBeenCalledWith('https://agents.vandelo.example/mei');
  expect(screen.queryByText('You are leaving Deskora')).toBeNull();
});

test('an agent without links can add them, or learn which package holds them', async () => {
  await show({ website: '  ' });
  await user.press(screen.getByText('Social links'));
  expect(edit).toHaveBeenCalledWith('social-links');

  jest.useRealTimers();
  await show();
  await user.press(screen.getByText('Social links'));
  expect(screen.getByText(/PACK_UPGRADE_SCREEN.*Social Links/)).toBeOnTheScreen();
});
