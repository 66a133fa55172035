import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { EmailPreferencesScreen } from './EmailPreferencesScreen';

const path = '/communication-preferences-new';
const isOn = (name: RegExp, checked: boolean) => screen.findByRole('switch', { name, checked });

test('daily news take the place of weekly news, and a refused change is taken back', async () => {
  await renderInApp(await launchWithAgent(), <EmailPreferencesScreen />);
  await isOn(/^Weekly market news/, true);
  fireEvent.press(screen.getByText('Daily market news'));

  await isOn(/^Daily market news/, true);
  await isOn(/^Weekly market news/, false);

  sandbox.faults.order({ request: path, status: 500 });
  fireEvent.press(screen.getByText('Daily market news'));
  await isOn(/^Daily market news/, false);
  await isOn(/^Daily market news/, true);
});

test('preferences that could not be read can be asked for again', async () => {
  const store = await launchWithAgent();
  sandbox.faults.order({ request: path, status: 500 });
  await renderInApp(store, <EmailPreferencesScreen />);

  fireEvent.press(await screen.findByText('Try again'));

  await waitFor(() => expect(screen.getAllByRole('switch')).toHaveLength(5));
});
