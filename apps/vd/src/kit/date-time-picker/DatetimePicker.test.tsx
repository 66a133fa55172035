import { render, screen, userEvent } from '@testing-library/react-native';
import { localeContext } from '@vd/shell/locale';
import { DatetimePicker } from '.';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;

test('the buttons below the wheels of an iPhone take the date over, or leave it', async () => {
  const date = new Date(2026, 1, 14);
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  render(
    <localeContext.Provider value={english}>
      <DatetimePicker isVisible mode="date" date={date} onConfirm={onConfirm} onCancel={onCancel} />
    </localeContext.Provider>,
  );

  await userEvent.press(screen.getByText('datepicker.confirm'));
  expect(onConfirm.mock.calls).toEqual([[date]]);
  await userEvent.press(screen.getByText('datepicker.cancel'));
  expect(onCancel).toHaveBeenCalledTimes(1);
});
