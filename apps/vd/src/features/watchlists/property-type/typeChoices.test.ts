import { choicesOf, typesOf } from './typeChoices';

const options = [
  { code: '-1', description: 'Any' },
  { code: 'LANDED', description: 'Landed', types: ['TERRA', 'SEMI'] },
  { code: 'CONDO', description: 'Condo' },
];

test.each([
  [[], ['-1'], undefined],
  [['CONDO'], ['CONDO'], ['CONDO']],
  [
    ['TERRA', 'SEMI', 'CONDO'],
    ['LANDED', 'CONDO'],
    ['TERRA', 'SEMI', 'CONDO'],
  ],
  [['TERRA'], ['TERRA'], ['TERRA']], // by itself it is not what the name stands for
])('the types %j are shown as %j', (held, choices, kept) => {
  expect(choicesOf(options, held)).toEqual(choices);
  expect(typesOf(options, choices)).toEqual(kept);
});
