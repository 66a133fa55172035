import { addDefaultValue, extractOptionData, processRangeValue } from './options';

const distances = () => [
  { code: '500', description: '500 m' },
  { code: '1000', description: '1 km' },
];

test('the default option is the one with its label, or a new one in front', () => {
  expect(addDefaultValue(distances(), '1 km').map(({ code }) => code)).toEqual(['500', '-1']);
  expect(addDefaultValue(distances(), 'Any').map(({ code }) => code)).toEqual([
    '-1',
    '500',
    '1000',
  ]);
});

test('choosing the default option empties the field', () => {
  expect(['-1', '500', -1].map(processRangeValue)).toEqual([undefined, '500', -1]);
  expect(extractOptionData(distances(), '1000')?.map(({ selected }) => selected)).toEqual([
    false,
    true,
  ]);
});
