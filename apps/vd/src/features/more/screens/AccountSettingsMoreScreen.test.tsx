import { lazyScreen } from '@core/navigation';
import { whileMoving } from '@platform/uploads/whileMoving';
import { act, screen, waitFor } from '@testing-library/react-native';
import { ACCOUNT_SETTINGS, AGENT_PROFILE } from '@vd/base/navigation/routes';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { navigator, openScreen, press, sandbox } from '@vd/features/ad-products/testing/openScreen';
import { Text } from 'react-native';
import { mediaOf } from '../../../../../../sandbox/data/media';
import { AccountSettingsMoreScreen } from './AccountSettingsMoreScreen';
import { MoreScreen } from './MoreScreen';

test.each([
  ['account', AccountSettingsMoreScreen],
  ['tab "More"', MoreScreen],
])('a new photo of the public profile shows in the %s right after', async (_, Page) => {
  const store = await launchWithAgent();
  store.features.data = { 'native-profile-v2': true };
  const screens = {
    [ACCOUNT_SETTINGS]: { screen: lazyScreen(async () => Page) },
    [AGENT_PROFILE]: { screen: () => <Text>Public profile</Text> },
  };
  await openScreen(store, ACCOUNT_SETTINGS, {}, screens);
  await screen.findByText(/^Agent package/);

  await press('Edit profile');
  await screen.findByText('Public profile');
  const media = mediaOf(sandbox.world);
  const [former] = media.of(1001, 'APHO');
  if (!former) throw new Error('The agent has no photo.');
  const { id } = media.add({ ...former, sortOrder: 2 });
  act(() => navigator.current?.goBack());

  const isShown = () => JSON.stringify(screen.toJSON()).includes(`/media/files/${id}/`);
  await waitFor(() => expect(isShown()).toBe(true));
});

test('who logs out while photos are on their way reads that they may not arrive', async () => {
  const screens = {
    [ACCOUNT_SETTINGS]: { screen: lazyScreen(async () => AccountSettingsMoreScreen) },
  };
  await openScreen(await launchWithAgent(), ACCOUNT_SETTINGS, {}, screens);
  let arrive = () => {};
  const sending = whileMoving(
    () =>
      new Promise<void>((resolve) => {
        arrive = resolve;
      }),
  );
  await press('Log out');
  await screen.findByText(/some may not arrive/);
  await press('Cancel');

  arrive();
  await sending;
  await press('Log out');
  await screen.findByText(/need your password/);
});
