const builtIn = Number.prototype.toLocaleString;
const make = jest.spyOn(Intl, 'NumberFormat');

beforeAll(() => require('./numberTexts'));

test.each<[value: number, locales?: string, options?: Intl.NumberFormatOptions]>([
  [1234567.891],
  [1234567.891, 'de'],
  [1234.5, 'en', { maximumFractionDigits: 0 }],
  [0.256, 'th', { style: 'percent' }],
  [-0],
  [Number.NaN],
])('%d is written in %s with %j as ever', (value, ...how) => {
  expect(value.toLocaleString(...how)).toBe(builtIn.apply(value, how));
});

test('a list of figures takes one formatter', () => {
  make.mockClear();
  const texts = Array.from({ length: 50 }, (_, row) => (row * 1000).toLocaleString('en-SG'));
  expect([texts[1], texts[49], make.mock.calls.length]).toEqual(['1,000', '49,000', 1]);
});
