import { getDomain } from './getDomain';

test.each([
  ['  ', ''],
  ['https://Homes.example:8080/a', 'homes.example'],
  ['homes.example/a', 'homes.example'],
  ['://homes.example', 'homes.example'],
  [' no address ', ' no address '],
])('the host of %j is %j', (link, domain) => {
  expect(getDomain(link)).toBe(domain);
});
