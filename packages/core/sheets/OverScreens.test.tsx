import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Button, Text } from 'react-native';
import { OverScreens, SheetProvider } from '.';

function Page() {
  const [open, setOpen] = useState('');
  return (
    <>
      <Button title="Filter" onPress={() => setOpen('sheet')} />
      <Button title="Save" onPress={() => setOpen('message')} />
      {!!open && (
        <OverScreens isModal={open === 'sheet'}>
          <Text>{open}</Text>
          <Button title="Close" onPress={() => setOpen('')} />
        </OverScreens>
      )}
    </>
  );
}

const button = (name: string) => screen.queryByRole('button', { name });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a screen reader is led to a sheet, away from the page, and back again; a message leaves it alone', () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  render(<Page />, { wrapper: SheetProvider });

  press('Save');
  expect(screen.getByText('message')).toBeVisible();
  expect(button('Filter')).toBeOnTheScreen();
  expect(lead).not.toHaveBeenCalled();
  press('Close');

  const filter = screen.getByRole('button', { name: 'Filter' });
  fireEvent(filter, 'clickCapture', { target: filter });
  press('Filter');
  expect(screen.getByText('sheet')).toBeVisible();
  expect(button('Filter')).toBeNull();
  expect(lead).toHaveBeenCalledTimes(1);

  press('Close');
  expect(button('Filter')).toBeOnTheScreen();
  expect(lead).toHaveBeenLastCalledWith(filter, 'focus');
});
