import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { DEFAULT_SELECT_ALL_CODE as ALL, MultiselectList } from './MultiselectList';

require('@shopify/flash-list/jestSetup');
jest.useFakeTimers();

const data = [
  { code: ALL, description: 'All districts' },
  { code: 'D01', description: 'Marina' },
  { code: 'D02', description: 'Chinatown' },
];
const boxes = () =>
  screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityState.checked);

test.each([
  [[], false, [false, false, false]],
  [[ALL, 'D01'], true, ['mixed', true, false]],
  [[ALL, 'D01', 'D02'], false, [true, true, true]],
  [['D01'], true, [false, true, false]],
])('with %j selected, in part: %s, the boxes are %j', async (selectedCodes, isPartly, expected) => {
  await renderAsync(
    <MultiselectList
      data={data}
      selectedCodes={selectedCodes}
      isPartiallySelected={isPartly}
      onItemPress={() => {}}
    />,
  );
  expect(boxes()).toEqual(expected);
});

test('a press tells of its item, and a selection that changes in place shows', async () => {
  const selectedCodes = observable<string>([]);
  const onItemPress = jest.fn();
  await renderAsync(
    <MultiselectList data={data} selectedCodes={selectedCodes} onItemPress={onItemPress} />,
  );

  fireEvent.press(screen.getByText('Chinatown'));
  expect(onItemPress.mock.calls).toEqual([[data[2]]]);

  await act(async () => runInAction(() => selectedCodes.push('D02')));
  expect(boxes()).toEqual([false, false, true]);
});
