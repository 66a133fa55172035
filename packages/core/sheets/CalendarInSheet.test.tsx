import { SheetProvider } from '@core/sheets';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { CalendarInSheet } from './CalendarInSheet';

jest.mock('./BottomModalWrapper');

function Availability() {
  const [dates, setDates] = useState([new Date(2027, 1, 3)]);
  return (
    <CalendarInSheet
      title="Availability"
      selectedDates={dates}
      minDate={new Date(2027, 1, 2)}
      onDatesChange={setDates}
    />
  );
}

test('a day is chosen in a sheet, which closes with it', async () => {
  render(<Availability />, { wrapper: SheetProvider });
  expect(screen.queryByText('Availability')).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: /2027/ }));
  expect(screen.getByText('Availability')).toBeVisible();
  expect(screen.getByRole('button', { name: '1 Feb 2027' })).toBeDisabled();
  await userEvent.press(screen.getByRole('button', { name: '15 Feb 2027' }));

  expect(screen.queryByText('Availability')).toBeNull();
  expect(screen.getByRole('button', { name: /15/ })).toBeVisible();
});
