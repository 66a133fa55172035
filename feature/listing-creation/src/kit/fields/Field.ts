import type { FieldName } from '@core/local-database';
import type { Result } from '@core/result';
import { type Atom, atom, type WritableAtom } from 'jotai';
import type { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import type { useStepTexts } from './useStepTexts';

/** What a control of a step needs to know of its field. */
export interface Field<Value, Input = Value> {
  field: FieldName;
  /** None where the service permits every change. */
  permission?: ListingEditPermissionsKey;
  /** The key of its name. */
  title: string;
  /** Whether the title says that the agent may leave the field out. */
  isOptionalAtom?: Atom<boolean>;
  /** Whether nothing can be entered at the moment. */
  isClosedAtom?: Atom<boolean>;
  /** The test ids of its parts begin with it. */
  testID: string;
  valueAtom: Atom<Value | null | undefined>;
  /** The way into the draft: the action, and the result that has to be read for it to work. */
  input: readonly [WritableAtom<unknown, [Input], unknown>, Atom<unknown>];
  checkAtom?: Atom<Result | undefined>;
  /** The key of its name in what is said about a finding, where that is not its title. */
  errorName?: string;
  /** What is said about a finding, where it is not that the value is missing. */
  errorOf?: (finding: Error, t: ReturnType<typeof useStepTexts>) => string | false;
}

export const trueAtom = atom(true);
export const falseAtom = atom(false);
