/*
 * Checks that a row reports its code when pressed, that the sheet then stays open, and that
 * nothing counts as chosen without a value.
 */
import { SheetProvider } from '@core/sheets';
import { render, screen, userEvent } from '@testing-library/react-native';
import { SlideUpSelect } from './SlideUpSelect';

test('a press on a row tells its code and leaves the sheet open', async () => {
  // No `value` is passed and the second row has no code, so both are undefined.
  const onValueChange = jest.fn();
  render(
    <SlideUpSelect
      id="sort"
      title="Sort by"
      isVisible
      data={[{ code: 'date', description: 'Newest' }, { description: 'As they are' }]}
      onValueChange={onValueChange}
    />,
    { wrapper: SheetProvider },
  );
  // A row without a code is not the chosen one when nothing is.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();

  await userEvent.press(screen.getByText('Newest'));

  expect(onValueChange.mock.calls).toEqual([['date']]);
  // The sheet would close only if its owner changed `isVisible`.
  expect(screen.getByText('Sort by')).toBeOnTheScreen();
});
