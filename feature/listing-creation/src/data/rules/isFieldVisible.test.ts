import { type FieldConfig, FieldName } from '@core/local-database';
import { type Draft, isFieldVisible } from './isFieldVisible';

const { Tenure, State, City, Area, Street } = FieldName;

type Values = readonly unknown[];
/** Tenure, which follows the state. The state is hidden while the city is unset. */
const config = (rules: { needs?: Values; excludes?: Values }) =>
  [
    {
      id: Tenure,
      ...(rules.needs && { dependencyMap: { [State]: rules.needs } }),
      ...(rules.excludes && { excludedFromMap: { [State]: rules.excludes } }),
    },
    { id: State, excludedFromMap: { [City]: ['hides'] } },
    { id: City },
  ] as FieldConfig[];

const hidden = { city: 'hides' };

test.each<[needs: Values, state: unknown, rest: Draft, isVisible: boolean]>([
  // An empty list asks for any value
  [[], 'x', {}, true],
  [[], 7, {}, true],
  [[], true, {}, true],
  [[], [], {}, true],
  [[], { code: 1 }, {}, true],
  [[], '', {}, false],
  [[], 0, {}, false],
  [[], false, {}, false],
  [[], null, {}, false],
  [[], { value: '', isChecked: true }, {}, false],
  [[], 'x', hidden, false],
  // A list asks for one of its values, of the same type
  [['a', 'b'], 'b', {}, true],
  [['a', 'b'], 'c', {}, false],
  [['a', 'b'], ['c', 'a'], {}, true],
  [['a', 'b'], [], {}, false],
  [['a'], { value: 'a' }, {}, true],
  [[true], { value: 'a', isChecked: true }, {}, true],
  [['1'], 1, {}, false],
  [[1], '1', {}, false],
  // What is hidden reads as empty and unchecked, what is unset meets nothing
  [['a'], 'a', hidden, false],
  [[false], 'a', hidden, true],
  [[''], 'a', hidden, true],
  [[false], false, {}, true],
  [[false, ''], undefined, {}, false],
])('a field that needs %j of a field that holds %j %j: %j', (needs, state, rest, isVisible) => {
  expect(isFieldVisible(Tenure, { state, ...rest }, config({ needs }))).toBe(isVisible);
});

test.each<[excludes: Values, state: unknown, rest: Draft, isVisible: boolean]>([
  [[], 'x', {}, false],
  [[], { value: '', isChecked: true }, {}, false],
  [[], [], {}, false],
  [[], '', {}, true],
  [['a'], 'a', {}, false],
  [[true], { value: '', isChecked: true }, {}, false],
  [['a'], ['a'], {}, true],
  [['a', ''], null, {}, true],
  [['a'], 'a', hidden, true],
])(
  'a field that excludes %j of a field that holds %j %j: %j',
  (excludes, state, rest, isVisible) => {
    expect(isFieldVisible(Tenure, { state, ...rest }, config({ excludes }))).toBe(isVisible);
  },
);

test('a field is hidden where the market does not know it, or nothing is loaded', () => {
  const known = [{ id: Area }, { id: Area, dependencyMap: { [Street]: [] } }];
  expect(isFieldVisible(Area, {}, known)).toBe(true);
  expect(isFieldVisible(Street, { street: 'x' }, known)).toBe(false);
  expect(isFieldVisible(Area, {}, [])).toBe(false);
  expect(isFieldVisible(Area, undefined, known)).toBe(false);
  expect(isFieldVisible(Area, {}, undefined)).toBe(false);
});
