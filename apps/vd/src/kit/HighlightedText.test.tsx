import { render, screen } from '@testing-library/react-native';
import { CustomHighlightedText } from '@vd/kit/CustomHighlightedText';
import { HighlightedText } from '@vd/kit/HighlightedText';

const look = { highlightedStyle: 'label/m', highlightedColor: 'text/error/primary' } as const;

/** The whole text, its marked stretches in brackets. */
const read = () =>
  [screen.toJSON()]
    .flat()
    .flatMap((text) => text?.children ?? [])
    .map((part) => (typeof part === 'string' ? part : `[${part.children?.join('')}]`))
    .join('');

test.each([
  [{ value: 'bay' }, 'Marina [Bay] (Marina[bay])'],
  [{ value: 'marina bay' }, 'Marina Bay ([Marinabay])'],
  [{ value: 'bay', regex: /\(.*\)/ }, 'Marina Bay [(Marinabay)]'],
  [{ value: '(' }, 'Marina Bay [(]Marinabay)'],
  [{ value: ' ' }, 'Marina Bay (Marinabay)'],
])('a text marked by %j reads %s', (by, expected) => {
  render(<HighlightedText text="Marina Bay (Marinabay)" {...by} {...look} />);
  expect(read()).toBe(expected);
});

test.each([
  ['bay  mar', '[Mar]ina [Bay] (B.1)'],
  ['b.1) ina', 'Marina Bay ([B.1)]'],
])('a search for "%s" marks its words: %s', (value, expected) => {
  render(<CustomHighlightedText text="Marina Bay (B.1)" value={value} prefix {...look} />);
  expect(read()).toBe(expected);
});
