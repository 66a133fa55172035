import { fireEvent, render, screen } from '@testing-library/react-native';
import { DefaultTheme } from '@vd/shell/theme';
import { SuggestionList } from '.';

const places = [
  { displayText: 'Marina Bay', displayType: 'Area', displayDescription: 'D01 (south)' },
  { displayText: 'Amber', displayType: 'Condo', displayDescription: '' },
];

test.each([
  ['ma', ['Ma']],
  ['A', ['a', 'a', 'a', 'A']],
  ['(s', ['(s']],
  ['.*', []],
  ['', []],
])('of what is typed, "%s", this is marked: %j', (value, marked) => {
  render(<SuggestionList data={places} value={value} onPressItem={() => {}} />);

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

test('a press chooses the place', () => {
  const choose = jest.fn();
  render(<SuggestionList data={places} value="" onPressItem={choose} />);

  fireEvent.press(screen.getByText('Amber'));

  expect(choose).toHaveBeenCalledWith(places[1]);
});
