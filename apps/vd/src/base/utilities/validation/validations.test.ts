import { validations } from './validations';

test.each([
  ['required', 0, false],
  ['required', 'a', true],
  ['number', '007-12 3', true],
  ['number', '', false],
  ['number', '12a', false],
  ['email', 'Mei.Tan@Example.COM', true],
  ['email', '"mei tan"@[10.0.0.1]', true],
  ['email', 'mei..tan@example.com', false],
  ['email', 'mei@example', false],
  ['email', `${'a'.repeat(50_000)}@`, false],
  ['password', 'Abcdefg1', true],
  ['password', 'abcdefg1', false],
  ['password', 'Abcdef1', false],
  ['ddMMMyyDate', '29 Feb 2000', true],
  ['ddMMMyyDate', '29 Feb 1900', false],
  ['ddMMMyyDate', '30 February 2000', false],
  ['ddMMMyyDate', '31 Apr 2020', false],
  ['ddMMMyyDate', '01 Sept 2020', true],
  ['ddMMMyyDate', '00 Jan 2020', false],
  ['ddMMMyyDate', '1 feb 2020', false],
  ['ddMMMyyDate', '1 Feb 1599', false],
] as const)('%s of %j is %j', (check, value, expected) => {
  expect((validations[check] as (value: unknown) => boolean)(value)).toBe(expected);
});

test('the words for listing actions are found whole', () => {
  expect('Iklan diaktifkan kembali, diaktifkan'.match(validations.regexListingActions)).toEqual([
    'diaktifkan kembali',
    'diaktifkan',
  ]);
  expect('2 listings reactivated'.match(validations.regexListingActions)).toEqual(['reactivated']);
});
