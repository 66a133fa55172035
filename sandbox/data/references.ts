import type { World } from '../World';
import { readTable } from './readTable';

const references = readTable<'table' | 'markets' | 'code' | 'parent' | 'en' | 'th'>('references');

/** What can be chosen for the fields of a listing in one market. */
export const referencesOf = (world: World) =>
  references.filter(({ markets }) => !markets || markets.includes(world.settings.COUNTRY));

export const referenceOf = (world: World, table: string, code: unknown) =>
  referencesOf(world).find((one) => one.table === table && one.code === code);
