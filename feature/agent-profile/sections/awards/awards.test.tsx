import { AgentProfileDao } from '@core/local-database';
import { act, screen, userEvent } from '@testing-library/react-native';
import { agentAwards as allAwards } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, until } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { AwardsDetails } from './AwardsDetails';
import { AwardsScreen } from './AwardsScreen';

async function open(part = <AwardsDetails />, agentAwards: object[] = allAwards) {
  const { container, store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await act(async () => {
    await container.get(AgentProfileDao).upsertAgentProfile({ agentAwards: agentAwards as [] });
    await until(store, agentProfileAtom, (it) => it?.agentAwards?.length === agentAwards.length);
  });
  await showInProfile(store, part);
}

test('three awards show, and the others on a screen of their own', async () => {
  await open();
  expect(screen.getByText('Dec 2025 | Harbour & Hill Realty')).toBeOnTheScreen();
  expect(screen.queryByText('Client Choice')).toBeNull();

  await userEvent.press(screen.getByText('View 1 more'));
  expect(screen.getByText(/AWARDS_SCREEN/)).toBeOnTheScreen();

  await open(<AwardsScreen />);
  expect(screen.getByText('Client Choice')).toBeOnTheScreen();
});

test('no button leads to nothing, and no section is empty', async () => {
  const [first] = allAwards;
  await open(undefined, [{ ...first, issuedBy: undefined }]);
  expect(screen.getByText('Dec 2025')).toBeOnTheScreen();
  expect(screen.queryByText(/View/)).toBeNull();

  await open(undefined, []);
  expect(screen.queryByTestId('awards-details')).toBeNull();
});
