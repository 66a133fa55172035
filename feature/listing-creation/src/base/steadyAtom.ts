import { atom, type Getter } from 'jotai';
import { selectAtom } from 'jotai/utils';

const isPlain = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || (value instanceof Object && value.constructor === Object);

/** Whether two values hold the same, however deep. */
function isSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (one instanceof Date && other instanceof Date) return one.getTime() === other.getTime();
  if (!isPlain(one) || !isPlain(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => key in other && isSame(one[key], other[key]))
  );
}

/**
 * An atom that keeps its object while a new one would hold the same. The draft changes with every
 * letter: only the fields for which it means something are drawn again, not all of all steps.
 */
export const steadyAtom = <Value>(read: (get: Getter) => Value) =>
  selectAtom(atom(read), (value) => value, isSame);
