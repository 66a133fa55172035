import { applyMaskingToString } from './applyMaskingToString';

test.each([
  ['', ''],
  ['Call 9123 4567 today', 'Call9***** today'],
  ['Call +65 9123 4567', 'Call+6*****'],
  ['Call (65) 9123 4567', 'Call6*****'],
  ['Sold for 12345678 in 21 days', 'Sold for1***** in 21 days'],
  ['Write to mei.tan@harbour.com.sg today', 'Write to m*****@***** today'],
  ['See https://harbour.example/a?b=1 now', 'See www.h***** now'],
  ['See www.harbour.example now', 'See www.w***** now'],
  ['See ab.me now', 'See www.a***** now'],
  ['About approx. my age', 'About approx. my age'],
  ['My Line ID: mei_tan here', 'My Line ID******* here'],
  ['Once at 99 co and gone', 'Once at *****and gone'],
  ['Sold 99 condos, in 1999 completed my first', 'Sold 99 condos, in 1999 completed my first'],
  ['One\r\ntwo\rthree', 'One\ntwo\nthree'],
])('%j is shown as %j', (text, masked) => {
  expect(applyMaskingToString(text)).toBe(masked);
});

test('what is allowed or skipped stays', () => {
  const text = 'Line ID: mei, or 9123 4567';

  expect(applyMaskingToString(text, ['Call 91 234 567'], ['line'])).toBe(text);
});
