import { fireEvent, render, screen } from '@testing-library/react-native';
import { TesselTabs } from '@vd/kit/TesselTabs';

const items = [{ text: 'Listings' }, { text: 'Enquirers' }];

test.each([
  [false, [[1], [0]]],
  [true, []],
])('disabled: %s, presses tell of %j', (isDisabled, calls) => {
  const onTabChange = jest.fn();
  render(
    <TesselTabs
      items={items}
      selectedIndex={0}
      onTabChange={onTabChange}
      isDisabled={isDisabled}
    />,
  );

  fireEvent.press(screen.getByRole('tab', { name: 'Enquirers' }));
  fireEvent.press(screen.getByTestId('test-tab-0'));

  expect(onTabChange.mock.calls).toEqual(calls);
  expect(screen.getByRole('tab', { selected: true, name: 'Listings' })).toBeVisible();
});
