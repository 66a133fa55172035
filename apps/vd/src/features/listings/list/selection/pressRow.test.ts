import { isRowSelected, pressRow } from './pressRow';

const limit = 3;
const loaded = [10, 11, 12, 13, 14];
const all = (...takenOut: number[]) => ({ type: 'ALL_SELECT', value: takenOut, limit }) as const;
const some = (...ids: number[]) => ({ type: 'PARTIAL_SELECT', value: ids, limit }) as const;
const rowOf = (id: number) => ({ id, position: loaded.indexOf(id) });

type Selection = Parameters<typeof pressRow>[0];

test.each<[string, Selection, number, Selection | undefined]>([
  ['a listing is selected', some(10), 12, some(10, 12)],
  ['a selected one is let go at the limit', some(10, 11, 12), 11, some(10, 12)],
  ['none is added beyond the limit', some(10, 11, 12), 14, undefined],
  ['one is taken out of all', all(), 11, all(11)],
  ['and comes back', all(11, 12), 11, all(12)],
  ['all does not reach beyond the limit', all(), 13, undefined],
  ['in the place of one taken out, another is chosen', all(11), 14, some(10, 12, 14)],
])('%s', (_, selection, pressed, expected) => {
  expect(pressRow(selection, rowOf(pressed), loaded)).toEqual(expected);
});

test.each<[Selection, number[]]>([
  [some(13, 10), [10, 13]],
  [all(), [10, 11, 12]],
  [all(11), [10, 12]],
])('the selection %j takes %j', (selection, expected) => {
  expect(loaded.filter((id) => isRowSelected(selection, rowOf(id)))).toEqual(expected);
});
