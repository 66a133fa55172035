import { withoutQueries } from './withoutQueries';

test('a token in an address does not reach the trail of a report', () => {
  const url = 'https://data.example/graphql';
  expect(
    withoutQueries({
      url: `${url}?token=secret`,
      'http.url': `${url}#token=secret`,
      'http.query': '?token=secret',
      method: 'POST',
      status_code: 200,
    }),
  ).toEqual({ url, 'http.url': url, method: 'POST', status_code: 200 });
});
