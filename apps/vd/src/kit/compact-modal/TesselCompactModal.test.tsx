import { SheetProvider } from '@core/sheets';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { localeContext } from '@vd/shell/locale';
import type { ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { TesselCompactModal } from '.';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;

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
  render(dialog(true), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <localeContext.Provider value={english}>
        <SheetProvider>{children}</SheetProvider>
      </localeContext.Provider>
    ),
  });

  await userEvent.press(screen.getByRole('button', { name: 'kit.close' }));
  act(() => expect(listen.mock.lastCall?.[1]()).toBe(true));
  expect(onClose).toHaveBeenCalledTimes(2);
  await userEvent.press(screen.getByTestId('test-dialog-backdrop'));
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Remove all photos?')).toBeOnTheScreen();

  screen.rerender(dialog(false));
  expect(screen.queryByText('Remove all photos?')).toBeNull();
});
