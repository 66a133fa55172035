import * as routes from './routes';

test('no two routes differ in letter case alone', () => {
  const names = Object.values(routes).map((name) => name.toUpperCase());

  expect(names).toHaveLength(new Set(names).size);
});
