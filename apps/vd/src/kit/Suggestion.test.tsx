import { fireEvent, render, screen } from '@testing-library/react-native';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { Suggestion } from '@vd/kit/Suggestion';

const item = {
  displayText: 'Marina Bay',
  displayType: 'Area',
  displayDescription: 'D01 (south)',
};

test.each([
  ['ma', ['Ma']],
  ['A', ['a', 'a', 'a']],
  ['(s', ['(s']],
  ['.*', []],
  ['', []],
])('of what is typed, "%s", this is marked: %j', (value, marked) => {
  render(<Suggestion item={item} value={value} onPress={() => {}} />);

  const { fontFamily } = DefaultTheme.searchSuggestions.hightlightedText;
  const texts = screen
    .getAllByText(/./)
    .filter(({ props }) =>
      [props.style].flat(9).some((style) => style?.fontFamily === fontFamily && !style.fontSize),
    );
  expect(texts.map(({ children }) => children.join(''))).toEqual(marked);
  expect(screen.getByText('Marina Bay')).toBeVisible();
  expect(screen.getByText('D01 (south)')).toBeVisible();
});

test('a press anywhere on the row chooses it, and the district is shown unless it is not wanted', () => {
  const choose = jest.fn();
  render(<Suggestion item={item} value="" onPress={choose} showDistrictInfo={false} />);

  fireEvent.press(screen.getByText('Area'));

  expect(choose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('D01 (south)')).toBeNull();
});
