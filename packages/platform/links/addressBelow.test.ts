import { addressBelow } from './addressBelow';

const base = 'https://site.example/pro/lists';

test.each([
  ['/3?page=2', '/3?page=2'],
  ['#/step', '#/step'],
  ['/../../users', ''],
  ['/%2E%2e/%2e%2E/users', ''],
  ['\\..\\..\\users', ''],
  ['/..', ''],
])('behind its base, %j leads to %j', (rest, place) => {
  expect(addressBelow(base, rest)).toBe(base + place);
});

test('a base without a page stays at its site', () => {
  expect(addressBelow('https://site.example', '.evil.example/')).toBe('https://site.example');
});
