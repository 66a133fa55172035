import { Config } from '@core/env';
import { getCountryCode, getCountryName } from '@vd/base/constants/countries';
import { removeDuplicatesByKey } from '@vd/base/utilities/removeDuplicatesByKey';
import { getLeadTitle } from './getLeadTitle';

test.each([
  [{ consumerName: '', consumerEmail: 'mei@example.com', consumerMobile: '1' }, 'mei@example.com'],
  [{ consumerMobile: '+6591234567', whatsappUsername: 'mei' }, '+65 9123 4567'],
  [{ consumerMobile: '91234567' }, '91234567'],
  [{ whatsappUsername: 'mei' }, 'mei'],
  [{}, undefined],
])('%j is called %j', (enquirer, title) => {
  expect(getLeadTitle(enquirer)).toBe(title);
});

test('enquirers who left no e-mail are all kept', () => {
  const enquirers = [
    { consumerEmail: 'a@example.com', page: 1 },
    { consumerEmail: null, page: 1 },
    { consumerEmail: 'a@example.com', page: 2 },
    { page: 2 },
    { consumerEmail: '', page: 2 },
    { consumerEmail: '', page: 3 },
  ];

  expect(removeDuplicatesByKey(enquirers, 'consumerEmail')).toEqual(
    enquirers.filter((_, index) => index !== 2),
  );
});

test('the country is that of the build unless another is named', () => {
  jest.replaceProperty(Config, 'COUNTRY', 'th');

  expect([getCountryCode(), getCountryName(), getCountryName('my'), getCountryName('id')]).toEqual([
    '+66',
    'Thailand',
    'Malaysia',
    undefined,
  ]);
});
