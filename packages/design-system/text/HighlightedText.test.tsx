import { render, screen } from '@testing-library/react-native';
import { HighlightedText } from './HighlightedText';

test.each([
  ['jalan', ['Jalan', 'JALAN']],
  [' (pj ', ['(PJ']],
  ['.', []],
  ['  ', []],
])('a search for "%s" lets %j stand out', (query, expected) => {
  render(<HighlightedText text="Jalan SS 2, off JALAN 14 (PJ)" query={query} />);
  const [text] = [screen.toJSON()].flat();
  const marked = text?.children?.flatMap((part) =>
    typeof part === 'string' ? [] : (part.children ?? []),
  );
  expect(marked).toEqual(expected);
});
