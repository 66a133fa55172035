import { act, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile, track } from '../../testing/showInProfile';
import { EditOperatesIn } from './EditOperatesIn';
import { LevelCode } from './LevelCode';
import { OperatesInDetails } from './OperatesInDetails';

async function open(part: ReactNode, params?: object) {
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, part, params);
}
const saved = () => profilesOf(sandbox.world).get(1001);
const user = userEvent.setup();

test('the section shows three areas at first, and none that it does not know', async () => {
  Object.assign(saved() ?? {}, { regions: ['A', 'X', 'C', 'D', 'E'] });
  await open(<OperatesInDetails />);

  expect(screen.getByText('Newton / Bt. Timah (D11-12)')).toBeOnTheScreen();
  expect(screen.queryByText('East Coast (D15-16)')).toBeNull();
  await user.press(screen.getByText('View 1 more'));
  expect(screen.getByText('East Coast (D15-16)')).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'Edit: HDB estates' }));
  expect(screen.getByText(/EDIT_OPERATES_IN.*700/)).toBeOnTheScreen();
  expect(track).toHaveBeenCalledWith(
    'agent_profile_page',
    expect.objectContaining({ action: 'click_update_operates_in_hdb' }),
  );
});

test.each([
  [LevelCode.Regions, 'North (D25-28)', { regions: ['E', 'C', 'B', 'A', 'I'] }],
  [LevelCode.HdbEstates, 'Punggol', { hdbEstatesCodes: ['2', '23', '18'] }],
])('an area of the level %s joins those of the profile', async (levelCode, name, expected) => {
  await open(<EditOperatesIn />, { levelCode });

  await user.press(await screen.findByRole('checkbox', { name }));
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(saved()).toMatchObject(expected);
});

test('estates that could not be had are asked for again, and none is lost meanwhile', async () => {
  sandbox.faults.order({ request: 'GET .*/references', status: 500 });
  await open(<EditOperatesIn />, { levelCode: LevelCode.HdbEstates });

  await user.press(await screen.findByRole('button', { name: /again|retry/i }));

  expect(await screen.findByRole('checkbox', { name: 'Bedok' })).toBeChecked();
});
