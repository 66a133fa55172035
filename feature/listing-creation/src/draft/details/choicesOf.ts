import type { FieldOf, OperationFor } from '../state/operations';
import { revisorOf } from '../state/revisorOf';
import { codesOf } from './codesOf';

type Codes = string | null;

/** One code that is now chosen or not, or all that are chosen. */
export type Choice = { code: string; checked: boolean } | { code: string[]; checked?: boolean };

/** A use case that keeps which options of a list are chosen, in the order of choosing. */
export const choicesOf = (field: FieldOf<Codes>, operation: OperationFor<Codes>) =>
  revisorOf(
    field,
    operation,
    (id: string, choice: Choice) => ({ id, ...choice }),
    (stored, { code, checked }) => {
      if (Array.isArray(code)) return code.join(',') || null;
      const others = codesOf(stored).filter((it) => it !== code);
      return (checked ? [...others, code] : others).join(',') || null;
    },
  );

/**
 * A use case that adds to the options which the step shows for picking. The first time, `current`
 * tells what it has shown so far; from then on the stored list does, even an empty one.
 */
export const visibleOptionsOf = (field: FieldOf<Codes>, operation: OperationFor<Codes>) =>
  revisorOf(
    field,
    operation,
    (id: string, codes: string[]) => ({ id, codes, current: [] as string[] }),
    (stored, { codes, current }) =>
      [...new Set([...(stored === null ? current : codesOf(stored)), ...codes])].join(','),
  );
