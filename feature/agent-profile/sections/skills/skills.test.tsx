/*
 * Runs the skills and specialisations screens against the sandbox, from ticking a box to the
 * stored profile. The tests press what an agent would press, then read the record that the sandbox
 * keeps. Handing the same app to open again keeps its store, which is how they see what survives
 * leaving a screen.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { RefreshAgentProfileAction, refreshActionAtom } from '../../state/refreshAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { EditSkills } from './EditSkills';
import { EditSpecialisationsDetails } from './EditSpecialisationsDetails';
import { SkillsDetails } from './SkillsDetails';
import { SpecialisationsDetails } from './SpecialisationsDetails';

/**
 * Without a given app a new one is launched. The part is shown only once the profile has loaded,
 * so its first render already has the saved choices.
 */
async function open(part: ReactNode, given?: ReturnType<typeof launch>) {
  const app = given ?? launch();
  await act(() => until(app.store, agentProfileAtom, Boolean));
  await showInProfile(app.store, part);
  return app;
}
/**
 * A function, so that each call looks the record up afresh instead of holding one from before a
 * save.
 */
const saved = () => profilesOf(sandbox.world).get(1001);
const user = userEvent.setup();
/**
 * Presses, whatever the state: a box that is already ticked gets unticked.
 */
const tick = async (name: string) => user.press(await screen.findByRole('checkbox', { name }));

test('chosen skills are saved, but not more than the profile takes', async () => {
  await open(<EditSkills />);
  expect(await screen.findByRole('checkbox', { name: 'Client relations' })).toBeChecked();
  expect(screen.getByText('Select up to 5')).toBeOnTheScreen();

  // The profile starts with two skills, so these three make five, the most that can be saved. The
  // next tick makes six.
  for (const name of ['Communication', 'Legal knowledge', 'Market knowledge']) await tick(name);
  expect(screen.getByTestId('save-button')).toBeEnabled();
  await tick('Time management');
  expect(screen.getByTestId('save-button')).toBeDisabled();
  expect(screen.getByText('6 of 5 selected')).toBeOnTheScreen();
  // Unticking a skill that was saved before brings the count back to five and opens the save
  // again.
  await tick('Client relations');

  await user.press(screen.getByTestId('save-button'));
  expect(await screen.findByText('Saved')).toBeTruthy();
  // Sort without a comparer orders numbers as text, which puts 10 before 2.
  expect(saved()?.skillIds.sort()).toEqual([10, 2, 6, 7, 8]);
});

test('skills that were not saved are forgotten, specialisations wait for the agent', async () => {
  const app = await open(<EditSkills />);
  await tick('Communication');
  await user.press(screen.getByTestId('back-button'));
  // Unsaved skills make the editor ask before it lets go.
  await user.press(await screen.findByText('Leave'));
  await open(<EditSkills />, app);
  expect(await screen.findByRole('checkbox', { name: 'Communication' })).not.toBeChecked();

  // The same app is used on purpose: a new one would have a new store, and the waiting tick would
  // be gone.
  await open(<EditSpecialisationsDetails />, app);
  await tick('Valuation');
  await user.press(screen.getByTestId('back-button'));
  await open(<EditSpecialisationsDetails />, app);
  expect(await screen.findByRole('checkbox', { name: 'Valuation' })).toBeChecked();

  await user.press(screen.getByTestId('save-button'));
  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(saved()?.specializationIds).toContain(9);

  // What is saved is no longer waiting: the profile may change elsewhere.
  Object.assign(saved() ?? {}, { specializationIds: [3] });
  // The record was changed behind the app's back, so the store has to fetch the profile again.
  // Valuation can only show as unticked if the save also cleared the waiting choice.
  await act(() => app.store.set(refreshActionAtom, RefreshAgentProfileAction.Refresh));
  await open(<EditSpecialisationsDetails />, app);
  expect(await screen.findByRole('checkbox', { name: 'Valuation' })).not.toBeChecked();
});

test('the sections show what was chosen, or the way to choose', async () => {
  // Emptied before the app is launched, so that the first profile it loads has no specialisations
  // and the section shows its empty form.
  Object.assign(saved() ?? {}, { specializationIds: [] });
  await open(
    <>
      <SkillsDetails />
      <SpecialisationsDetails />
    </>,
  );

  expect(screen.getByText('Sales negotiation')).toBeOnTheScreen();
  // The press has to lead to the editor's own screen, which is recognised by its name in the
  // output.
  await user.press(screen.getByRole('button', { name: 'Add: Specialisations' }));
  expect(screen.getByText(/EDIT_SPECIALISATIONS_SCREEN/)).toBeOnTheScreen();
});
