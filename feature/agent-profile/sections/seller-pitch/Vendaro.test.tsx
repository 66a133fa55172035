import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile, track } from '../../testing/showInProfile';
import { Vendaro } from './Vendaro';

const user = userEvent.setup();
const saved = () => profilesOf(sandbox.world).get(1001)?.sellerPitch;
const field = () => screen.getByTestId('seller-pitch-input');
const press = (name: string) => user.press(screen.getByRole('button', { name }));

async function open() {
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, <Vendaro />);
  await screen.findByText('Write with AI');
}
const reported = (action: string) =>
  track.mock.calls.flatMap(([, event]) => {
    const { action: label, eventData } = event as { action: string; eventData: object };
    return label === action ? [eventData] : [];
  });

test('a typed pitch is saved, and its unsaved text never lost', async () => {
  await open();
  sandbox.faults.order({ request: 'PATCH', status: 500 });
  await user.paste(field(), 'Fair and fast');

  await press('Save');
  expect(await screen.findByText('Your changes could not be saved')).toBeTruthy();
  expect(screen.getByText(/not saved yet/)).toBeOnTheScreen();
  expect(field()).toHaveProp('value', 'Fair and fast');

  await press('Save');
  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(saved()).toEqual({ sellerProfileText: 'Fair and fast', isEnabled: true });
  expect(reported('kwm_summary_saved')[0]).toMatchObject({
    eventData: {
      ai_generated: 'N',
      character_count: 13,
      initial_text: 'I price it right and sell it fast.',
      rewrite_limit_reached: 'N',
      summary_type: 'accepted_ai_summary',
    },
  });
});

test('a pitch that is being saved cannot be changed', async () => {
  await open();
  await user.paste(field(), 'Fair and fast');
  sandbox.faults.order({ request: 'PATCH', hold: true });
  await press('Save');
  await sandbox.faults.whenHeld();
  const held = screen.getByTestId('seller-pitch-input', { includeHiddenElements: true });
  expect(held).toBeDisabled();

  sandbox.faults.release();
  await waitFor(() => expect(field()).toBeEnabled());
});

test('a pitch that the service trims counts as saved', async () => {
  await open();
  sandbox.faults.order({
    request: 'GET .*/agent-profile',
    status: 200,
    body: { data: { agent: { id: 1001 }, sellerPitch: { sellerProfileText: 'Fair' } } },
  });
  await user.paste(field(), 'Fair ');

  await press('Save');

  await waitFor(() => expect(field()).toHaveProp('value', 'Fair'));
});

test.each([
  ['Sold ✓', /remove the emojis/, 0],
  ['Locals only', /offend or exclude/, 1],
])('%j is not saved', async (text, reason, requests) => {
  await open();
  await user.paste(field(), text);
  sandbox.requests = [];

  await press('Save');

  expect(await screen.findByText(reason)).toBeOnTheScreen();
  expect(screen.queryByText('Your changes could not be saved')).toBeNull();
  expect(sandbox.requests).toHaveLength(requests);
});

test('a pitch written by AI can be written anew, dropped or saved', async () => {
  await open();
  await press('Write with AI');
  await waitFor(() => expect(field()).toHaveProp('value', expect.stringMatching(/^Selling soon/)));
  await press('Write another one');
  await waitFor(() => expect(field()).toHaveProp('value', expect.stringMatching(/^Honest/)));

  await press('Cancel');
  expect(field()).toHaveProp('value', saved()?.sellerProfileText);
  expect(reported('kwm_edit_cancel')[0]).toMatchObject({
    eventData: { ai_generated: 'Y', rewrites: 1 },
  });
});

test('a pitch that AI could not write leaves the text, and says why', async () => {
  await open();
  sandbox.faults.order({
    request: 'GET .*/generate',
    status: 200,
    body: { error: ' Busy today ' },
  });

  await press('Write with AI');

  expect(await screen.findByText('Busy today')).toBeTruthy();
  expect(field()).toHaveProp('value', saved()?.sellerProfileText);
});

test('the switch stands where the service has it', async () => {
  await open();
  sandbox.faults.order({ request: 'PATCH', status: 500 });

  await user.press(screen.getByRole('switch'));
  expect(await screen.findByText('Your changes could not be saved')).toBeTruthy();
  expect(screen.getByRole('switch')).toBeChecked();

  await user.press(screen.getByRole('switch'));
  await waitFor(() => expect(saved()?.isEnabled).toBe(false));
  await waitFor(() => expect(screen.queryByTestId('seller-pitch-input')).toBeNull());
  expect(saved()?.sellerProfileText).not.toBe('');
});

test('whoever has no pitch can write one, which then shows though switching it on had failed', async () => {
  Object.assign(profilesOf(sandbox.world).get(1001) ?? {}, { sellerPitch: {} });
  sandbox.faults.order({ request: 'PATCH', status: 400 });
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, <Vendaro />);

  await user.press(screen.getByRole('switch'));
  await waitFor(() => expect(screen.getByRole('switch')).toBeEnabled());
  await user.paste(field(), 'Fair and fast');
  await press('Save');

  await waitFor(() =>
    expect(saved()).toEqual({ sellerProfileText: 'Fair and fast', isEnabled: true }),
  );
  expect(screen.queryByText('Your changes could not be saved')).toBeNull();
});

test('a field that was switched off while it was written in is no longer written in', async () => {
  await open();
  fireEvent(field(), 'focus');
  expect(screen.getByText('Save')).toBeOnTheScreen();

  await user.press(screen.getByRole('switch'));
  await waitFor(() => expect(screen.getByRole('switch')).toBeEnabled());
  await user.press(screen.getByRole('switch'));

  await screen.findByTestId('seller-pitch-input');
  expect(screen.queryByText('Save')).toBeNull();
});
