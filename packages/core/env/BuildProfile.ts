import { Config } from './Config';

interface Choices<T> {
  singapore?: T;
  malaysia?: T;
  thailand?: T;
  orlenta?: T;
  default?: T;
}

const keys = { sg: 'singapore', my: 'malaysia', th: 'thailand', orl: 'orlenta' } as const;

function select<T>(choices: Choices<T> & { default: T }): T;
function select<T>(choices: Choices<T>): T | undefined;
function select<T>(choices: Choices<T>) {
  const key = keys[Config.BUILD_PROFILE];
  return key in choices ? choices[key] : choices.default;
}

/** The four builds; `select` picks the value of the running one. */
export const BuildProfile = {
  Malaysia: 'my',
  Singapore: 'sg',
  Thailand: 'th',
  Orlenta: 'orl',
  select,
} as const;

export type BuildProfileId = keyof typeof keys;
