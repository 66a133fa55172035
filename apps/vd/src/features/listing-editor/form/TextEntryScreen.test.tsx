import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { withHeader } from '@vd/kit/navigation/screenOptions';
import { type TextEntryParams, TextEntryScreen } from './TextEntryScreen';

async function open(params: TextEntryParams, features = {}) {
  jest.spyOn(console, 'warn').mockImplementation(); // of functions among the parameters
  await englishForSingapore();
  const routes = {
    Entry: { screen: TextEntryScreen as never, options: withHeader, initialParams: params },
  };
  const store = new AppStore();
  store.features.data = features;
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <NavigationContainer>
          <RouteStack routes={routes} initialRouteName="Entry" />
        </NavigationContainer>
      </LocaleProvider>
    </StoreProvider>,
  );
}
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Remarks'), text);
const field = () => screen.getByLabelText('Remarks').props;
const save = () => screen.getByRole('button', { name: 'Save' });

test('a text is shown decoded, counted, and handed over as often as it is confirmed', async () => {
  const [onOkPress, onStartEditing] = [jest.fn(), jest.fn()];
  const value = 'Sun &amp; sea';
  const isOkayButtonDisabled = (text: string) => text.length < 3;
  const calls = { onOkPress, onStartEditing, isOkayButtonDisabled };
  await open({ headerTitle: 'Remarks', value, limit: 5, ...calls });
  expect(field()).toMatchObject({ value: 'Sun & sea', maxLength: 9 });
  expect(screen.getByText('9/5')).toBeVisible();

  type('No');
  expect(save()).toBeDisabled();
  type(' R&amp;D ');
  expect(field().value).toBe(' R&D ');
  fireEvent.press(save());
  await waitFor(() => expect(onOkPress).toHaveBeenCalledTimes(1));
  await waitFor(() => {
    fireEvent.press(save()); // a press at once would be taken for a slip
    expect(onOkPress).toHaveBeenCalledTimes(2);
  });
  expect(onOkPress).toHaveBeenCalledWith('R&amp;D', expect.anything());
  expect(onStartEditing).toHaveBeenCalledTimes(1);
});

test('with the switch a typed text is decoded once the agent pauses', async () => {
  await open({ headerTitle: 'Remarks' }, { 'text-entry-v2': true });
  type('R&amp;D');
  expect(field().value).toBe('R&amp;D');
  await waitFor(() => expect(field().value).toBe('R&D'));
});
