import { fireEvent, render, screen } from '@testing-library/react-native';
import { DarkTheme } from '@vd/base/theme/DarkTheme';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { boldMarkup } from './boldMarkup';
import { parseText } from './parseText';
import { Text } from './Text';
import { TextType } from './TextType';

test('every text style of both themes has its name', () => {
  const names = Object.entries(TextType);

  expect(names.filter(([name, key]) => name[0]?.toLowerCase() + name.slice(1) !== key)).toEqual([]);
  expect(Object.keys(DefaultTheme.text).sort()).toEqual(Object.values(TextType).sort());
  expect(Object.keys(DarkTheme.text).sort()).toEqual(Object.values(TextType).sort());
});

test('a text keeps its size when the system enlarges others, unless the caller lets it grow', () => {
  render(
    <>
      <Text id="plain" style={{ color: 'red' }}>
        Leads
      </Text>
      <Text allowFontScaling>Growing</Text>
    </>,
  );

  expect(screen.getByTestId('test-plain')).toHaveStyle({
    ...DefaultTheme.text.bodyRegular1,
    color: 'red',
  });
  expect(screen.getByText('Leads')).toHaveProp('allowFontScaling', false);
  expect(screen.getByText('Growing')).toHaveProp('allowFontScaling', true);
});

const bold = { pattern: /<b>.*<\/b>/i };

test.each([
  ['as it is without a match', 'Repost', [bold], ['Repost']],
  ['greedily', '<b>3</b> of <b>5</b> credits', [bold], ['[<b>3</b> of <b>5</b>]', ' credits']],
  ['lazily', '<b>3</b> of <b>5</b>', [boldMarkup({})], ['[<b>3</b>]', ' of ', '[<b>5</b>]']],
  [
    'by the first rule that takes it',
    'a1b1',
    [{ pattern: /a1/ }, { pattern: /1/ }],
    ['[a1]', 'b', '[1]'],
  ],
  ['not at all by an empty match', 'abc', [{ pattern: /x*/g }], ['abc']],
])('a text is cut %s', (_, text, rules, pieces) => {
  expect(
    parseText(text, rules).map((piece) => (piece.rule ? `[${piece.text}]` : piece.text)),
  ).toEqual(pieces);
});

test('a parsed text shows and presses its matches', () => {
  const call = jest.fn();
  render(
    <Text
      isParsedText
      parsedTextProps={{
        parse: [boldMarkup({ fontSize: 20 }), { pattern: /\d{4}/, onPress: call }],
      }}
    >
      {'Call <b>us</b> at '}
      {1234}
    </Text>,
  );

  expect(screen.getByText('Call us at 1234')).toBeVisible();
  expect(screen.getByText('us')).toHaveStyle({ fontSize: 20 });
  fireEvent.press(screen.getByText('1234'));
  expect(call).toHaveBeenCalledWith('1234');
});
