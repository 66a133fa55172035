import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Button, Text } from 'react-native';
import { OverScreens, SheetProvider } from '.';
import { Covered } from './Covered';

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

test('a screen reader is led on when one sheet takes the place of another, and not by what lies over it', () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  lead.mockClear();
  const show = (sheets: string[]) => (
    <>
      {sheets.map((sheet) => (
        <OverScreens key={sheet}>
          <Text>{sheet}</Text>
        </OverScreens>
      ))}
    </>
  );
  render(show(['options']), { wrapper: SheetProvider });
  screen.rerender(show(['options', 'loader']));
  screen.rerender(show(['options']));
  expect(lead).toHaveBeenCalledTimes(1);
  screen.rerender(show(['status']));
  expect(lead).toHaveBeenCalledTimes(2);
});

test('who opens a question from a sheet is led back to the page, not to the sheet that has gone', () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const page = (open: 'sheet' | 'question' | '') => (
    <Covered layer={open === 'question' && <Button title="Cancel" />}>
      <Covered layer={open === 'sheet' && <Button title="Deactivate" />}>
        <Button title="More options" />
      </Covered>
    </Covered>
  );
  const pressed = (name: string) => {
    const view = screen.getByRole('button', { name });
    for (let at: typeof view | null = view; at; at = at.parent)
      at.props.onClickCapture?.({ target: view });
    return view;
  };
  render(page(''));
  const options = pressed('More options');
  screen.rerender(page('sheet'));
  pressed('Deactivate');
  screen.rerender(page('question'));
  screen.rerender(page(''));
  // A view is too large to be shown as what was expected.
  expect(lead.mock.lastCall?.[0] === (options as unknown)).toBe(true);
});
