import { cleanText, cleanTrail } from './cleanTrail';

test('a token in an address does not reach the trail of a report', () => {
  const url = 'https://data.example/graphql';
  expect(
    cleanTrail({
      url: `${url}?token=secret`,
      'http.url': `${url}#token=secret`,
      'http.query': '?token=secret',
      arguments: [{ email: 'hana@mail.example' }],
      method: 'POST',
      status_code: 200,
    }),
  ).toEqual({ url, 'http.url': url, method: 'POST', status_code: 200 });
});

test.each([
  ['POST http://localhost:4400/v1/agent/REN%2041001', 'POST http://localhost:4400/v1/agent/*'],
  ['read https://a.example/me?token=b and stopped', 'read https://a.example/me and stopped'],
  ['GET https://a.example/hana%40mail.example/leads', 'GET https://a.example/*/leads'],
  ['{"page":"https://a.example/me","email":"hana@mail.example"}', '*'],
  [
    '{"page":"https://a.example/me?token=b","mobile":"91234567"}',
    '{"page":"https://a.example/me","mobile":"*"}',
  ],
  ['sent with Bearer abc.def', 'sent with Bearer *'],
  ['token eyJhbGciOiJIUzI1NiJ9.eyJpZCI6N30.c2ln-x_y', 'token *'],
  ['hana@mail.example called +65 9123 4567 twice', '* called * twice'],
  ['Touch event within element: listing-performance-button', undefined],
  ['Navigation to Leads after 12 of 200 steps', undefined],
])('"%s" reads "%s"', (text, clean = text) => {
  expect(cleanText(text)).toBe(clean);
});

test('a long answer in the trail does not hold up the app', () => {
  const answer = '{"title":"Bright"},'.repeat(20_000);
  const begin = performance.now();

  expect(cleanText(`${answer} hana@mail.example`)).toBe(`${answer} *`);

  expect(performance.now() - begin).toBeLessThan(2_000);
});
