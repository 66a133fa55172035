import { matchesDomainPattern } from '@feature/agent-profile/links/matchesDomainPattern';

test.each([
  ['example.com', true],
  [' shop.example.com ', true],
  ['example.com.sg', true],
  ['myexample.com', false],
  ['example.community', false],
  ['example.co', false],
  ['myexample.com.example.com', false],
  ['example.com.other-site.net', false],
  ['', false],
])('%j belongs to example.com: %s', (hostname, isOwn) => {
  expect(matchesDomainPattern(hostname, 'example.com')).toBe(isOwn);
});

test('no domain has no sites', () => {
  expect(matchesDomainPattern('example.com', '')).toBe(false);
});
