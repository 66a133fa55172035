import { renderHook } from '@testing-library/react-native';
import {
  initializeI18n,
  registerNamespace,
  t,
  toRFC3339,
  transformCompactNumber,
  transformLeaseTermTitle,
  useTranslate,
} from '.';

const texts = (language: string) => ({
  years_or_more: `{{year}} years or more (${language})`,
  'card.title': `<b>{{name}}</b>`,
  views_one: '{{count}} view',
  views_other: '{{count}} views',
});
const resources = {
  'en-SG': { ...texts('en-SG'), only: 'Singapore' },
  'en-MY': texts('en-MY'),
  'en-TH': texts('en-TH'),
  'th-TH': { ...texts('th-TH'), views_one: '-' },
};

test('there are no texts before there is a language', async () => {
  await registerNamespace('ListingCreation', resources);

  expect(transformLeaseTermTitle(3)).toBe('');
});

test.each([
  ['en-MY', 'RM', '3 years or more (en-MY)', '1 view'],
  ['th-TH', '฿', '3 years or more (th-TH)', '1 views'],
  ['id-SG', 'S$', '3 years or more (en-SG)', '1 view'],
])('%s has its own texts, the first of them', async (language, currency, lease, views) => {
  await initializeI18n(language);
  await registerNamespace('ListingCreation', resources);
  await registerNamespace('ListingCreation', { ...resources, [language]: { years_or_more: '' } });
  const translate = renderHook(() => useTranslate('ListingCreation')).result.current;

  expect(t('currency_sign')).toBe(currency);
  expect(transformLeaseTermTitle(3)).toBe(lease);
  expect(translate('views', { count: 1 })).toBe(views);
  expect(translate('card.title', { name: '"Q&A"' })).toBe('<b>"Q&A"</b>');
  expect(translate('only')).toBe('Singapore');
});

test.each([
  [999, '999'],
  [1000, '1K'],
  [1049, '1K'],
  [1050, '1.1K'],
  [9999, '10K'],
  [999950, '1000K'],
  [1250000, '1.3M'],
  [1500000000000, '1.5T'],
  [-5000, '-5000'],
])('%d fits a small place as %s', (number, text) => {
  expect(transformCompactNumber(number)).toBe(text);
});

test.each([
  [480, '+08:00'],
  [0, '+00:00'],
  [-210, '-03:30'],
])('a moment %d minutes east of Greenwich ends with %s', (offset, zone) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-offset);

  expect(toRFC3339(new Date(2024, 2, 5, 9, 7, 2))).toBe(`2024-03-05T09:07:02${zone}`);
});
