import { render, screen, userEvent } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import type { DatetimePickerProps } from './DatetimePicker';
import { DatetimePicker } from './DatetimePicker';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;

const date = new Date(2026, 1, 14);

function open(limits: Partial<DatetimePickerProps> = {}) {
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  render(
    <localeContext.Provider value={english}>
      <DatetimePicker
        isVisible
        mode="date"
        date={date}
        onConfirm={onConfirm}
        onCancel={onCancel}
        {...limits}
      />
    </localeContext.Provider>,
  );
  return { onConfirm, onCancel };
}

test('the buttons below the wheels of an iPhone take the date over, or leave it', async () => {
  const { onConfirm, onCancel } = open();

  await userEvent.press(screen.getByText('datepicker.confirm'));
  expect(onConfirm.mock.calls).toEqual([[date]]);
  await userEvent.press(screen.getByText('datepicker.cancel'));
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test('a date that is over gives way to the one that the wheels show in its place', async () => {
  const minimumDate = new Date(2026, 2, 1);
  const { onConfirm } = open({ minimumDate });
  await userEvent.press(screen.getByText('datepicker.confirm'));
  expect(onConfirm.mock.calls).toEqual([[minimumDate]]);
});
