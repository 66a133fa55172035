import { SheetProvider } from '@core/sheets';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { TesselCompactModal } from '@vd/kit/TesselCompactModal';
import { BackHandler } from 'react-native';

test('a dialog only tells how the agent wants to leave it', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const [onClose, onBackdropPress] = [jest.fn(), jest.fn()];
  const dialog = (isVisible: boolean) => (
    <TesselCompactModal
      isVisible={isVisible}
      headline="Remove all photos?"
      onClose={onClose}
      onBackdropPress={onBackdropPress}
      dataAutomationId="dialog"
    />
  );
  render(dialog(true), { wrapper: SheetProvider });

  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  const press = { type: 'hardwareBackPress', timeStamp: 0 };
  act(() => expect(listen.mock.lastCall?.[1](press)).toBe(true));
  expect(onClose).toHaveBeenCalledTimes(2);
  await userEvent.press(screen.getByTestId('test-dialog-backdrop'));
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Remove all photos?')).toBeOnTheScreen();

  screen.rerender(dialog(false));
  expect(screen.queryByText('Remove all photos?')).toBeNull();
});
