import { BuildProfile, Config } from '.';

const all = { singapore: 1, malaysia: 2, thailand: 3, orlenta: 4, default: 5 };

test.each([
  ['sg', all, 1],
  ['my', all, 2],
  ['th', all, 3],
  ['orl', all, 4],
  ['my', { singapore: 1, default: 5 }, 5],
  ['my', { singapore: 1, thailand: 3 }, undefined],
  ['sg', { singapore: false, default: true }, false],
] as const)('a %s build takes from %j the value %j', (profile, choices, value) => {
  jest.replaceProperty(Config, 'BUILD_PROFILE', profile);

  expect(BuildProfile.select<number | boolean>(choices)).toBe(value);
});
