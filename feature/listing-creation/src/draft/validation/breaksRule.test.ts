import { breaksRule } from './breaksRule';

const step = (type: string, regex: string) => ({ type, regex });
const eachWordHasLetter = [step('split', ' '), step('regex', '[a-z]')];

test.each([
  ['every piece must hold the pattern', eachWordHasLetter, 'two rooms', false],
  ['one piece without it offends', eachWordHasLetter, '2 rooms', true],
  ['the empty piece at an end counts', eachWordHasLetter, 'rooms ', true],
  [
    'what is removed cannot offend',
    [step('remove', '\\d'), step('neg-regex', '\\d')],
    ' 12 ',
    false,
  ],
  ['all of it is removed', [step('remove', 'a'), step('regex', '^$')], ' aa ', false],
  [
    'captured texts are pieces too',
    [step('split', '(-)|_'), step('neg-regex', '^-$')],
    'a-b_c',
    true,
  ],
  ['after a test that holds nothing is left', [step('regex', 'a'), step('regex', 'b')], 'a', false],
  ['an unknown step changes nothing', [step('shout', 'a'), step('neg-regex', 'a')], 'a', true],
])('%s', (_, steps, text, isBroken) => {
  expect(breaksRule(text, steps)).toBe(isBroken);
});
