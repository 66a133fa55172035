import { addressBelow } from './addressBelow';

const base = 'https://site.example/pro/lists';

test.each([
  ['/3?page=2', '/3?page=2'],
  ['#/step', '#/step'],
  ['/../../users', ''],
  ['/%2E%2e/%2e%2E/users', ''],
  ['\\..\\..\\users', ''],
  ['/..', ''],
  ['/..%2f..%2Fusers', ''],
  ['/..%5cusers', ''],
  ['/3?from=%2Fhome#/%2F', '/3?from=%2Fhome#/%2F'],
])('behind its base, %j leads to %j', (rest, place) => {
  expect(addressBelow(base, rest)).toBe(base + place);
});

test('a base without a page stays at its site', () => {
  expect(addressBelow('https://site.example', '.evil.example/')).toBe('https://site.example');
});
