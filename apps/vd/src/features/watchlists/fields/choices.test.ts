import { chooseChip } from './chooseChip';
import { summaryOf } from './ExpandableFields';

const options = ['-1', '1', '2', '14'].map((code) => ({ code, description: `option ${code}` }));
const any = ['-1'];

test.each<[string[], string, string[] | undefined, string[]]>([
  [any, '2', any, ['2']],
  [['2'], '1', any, ['1', '2']],
  [['1', '2'], '-1', any, any],
  [['2'], '2', any, any],
  [['2'], '2', undefined, ['2']],
  [[], '14', undefined, ['14']],
])(
  'with %j chosen, a tap on %s where %j is the default gives %j',
  (chosen, tapped, initial, next) => {
    expect(chooseChip(options, chosen, tapped, initial)).toEqual(next);
  },
);

test.each([
  [[], ''],
  [['14'], 'option 14'],
  [['1', '2'], '2 chosen'],
])('%j reads "%s" beside the title', (codes, expected) => {
  expect(summaryOf(options, codes, (_, values) => `${values?.count} chosen`)).toBe(expected);
});
