import { cleanAddress, cleanTrail } from './cleanTrail';

test('a token in an address does not reach the trail of a report', () => {
  const url = 'https://data.example/graphql';
  expect(
    cleanTrail({
      url: `${url}?token=secret`,
      'http.url': `${url}#token=secret`,
      'http.query': '?token=secret',
      method: 'POST',
      status_code: 200,
    }),
  ).toEqual({ url, 'http.url': url, method: 'POST', status_code: 200 });
});

test('nor does the licence of an agent', () => {
  expect(cleanAddress('POST http://localhost:4400/v1/agent/REN%2041001')).toBe(
    'POST http://localhost:4400/v1/agent/*',
  );
});
