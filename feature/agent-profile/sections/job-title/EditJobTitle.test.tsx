import { act, screen, userEvent } from '@testing-library/react-native';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { EditJobTitle } from './EditJobTitle';

test('the job title alone can be changed and saved', async () => {
  const user = userEvent.setup();
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, <EditJobTitle />);
  expect(screen.getByDisplayValue('Harbour & Hill Realty')).toBeDisabled();
  expect(screen.getByTestId('save-button')).toBeDisabled();
  sandbox.requests = [];

  await user.clear(screen.getByTestId('job-title-input'));
  await user.type(screen.getByTestId('job-title-input'), 'Director');
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(sandbox.requests.map(({ body }) => body)).toEqual(['{"jobTitle":"Director"}']);
  expect(profilesOf(sandbox.world).get(1001)?.agent.jobTitle).toBe('Director');
});
