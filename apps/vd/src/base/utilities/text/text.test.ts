import { encodeText } from '@platform/links';
import { decodeText } from './decodeText';
import { capitalizeEveryWord, capitalizeFirstLetter, toTitleCase } from './letterCase';
import { localeSingularOrMultiple } from './localeSingularOrMultiple';
import { renderBracketParsedText } from './renderBracketParsedText';
import { unescapeHtml } from './unescapeHtml';

test.each([
  [capitalizeFirstLetter, '', ''],
  [capitalizeFirstLetter, 'condo and more', 'Condo and more'],
  [capitalizeEveryWord, 'boost with AI videos', 'Boost With AI Videos'],
  [toTitleCase, 'ORCHARD  ROAD', 'Orchard  Road'],
  [renderBracketParsedText, '<b>3 credits</b>', '3 credits'],
  [unescapeHtml, 'Tan &amp; Sons &#39;A&#x27; &quot;Realty&quot;', `Tan & Sons 'A' "Realty"`],
  [unescapeHtml, '&amp;lt; &unknown; &#9999999; R&D', '&lt; &unknown; &#9999999; R&D'],
  [encodeText, 'a b&c 🏠\ud83c', 'a%20b%26c%20%F0%9F%8F%A0%EF%BF%BD'],
  [decodeText, '50%25 off', '50% off'],
  [decodeText, '50% off', '50% off'],
])('%p turns %j into %j', (helper, text, expected) => {
  expect(helper(text)).toBe(expected);
});

test('a count picks the key of its text', () => {
  expect([0, 1, 2].map((count) => localeSingularOrMultiple('listings.credits', count))).toEqual([
    'listings.credits_plural',
    'listings.credits_singular',
    'listings.credits_plural',
  ]);
});
