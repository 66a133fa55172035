import { ConnectionFailure, HttpFailure, UnauthorizedFailure } from '@core/http';
import type { Result } from '@core/result';
import { type Atom, atom, useAtomValue, useSetAtom } from 'jotai';
import { useIsFieldEditable } from '../frame/useIsFieldEditable';
import { type Field, falseAtom } from './Field';
import { useFailure } from './useFailure';
import { useStepTexts } from './useStepTexts';

const uncheckedAtom: Atom<Result | undefined> = atom(undefined);

/** A field as its control shows it. */
export function useField<Value, Input>({
  field,
  permission,
  title,
  errorName = title,
  isOptionalAtom = falseAtom,
  isClosedAtom = falseAtom,
  valueAtom,
  input: [actionAtom, resultAtom],
  checkAtom = uncheckedAtom,
  errorOf,
}: Field<Value, Input>) {
  const t = useStepTexts();
  const failure = useFailure(checkAtom);
  useAtomValue(resultAtom);
  const isOptional = useAtomValue(isOptionalAtom);
  const isClosed = useAtomValue(isClosedAtom);
  const isPermitted = useIsFieldEditable({ fieldName: field, fieldKey: permission });

  function textOf(finding: Error) {
    // Some texts are checked by a service. They are not wrong because it cannot be reached.
    if (finding instanceof ConnectionFailure) return t('unchecked_error');
    if (finding instanceof HttpFailure || finding instanceof UnauthorizedFailure) {
      return t('check_failed_error');
    }
    const found = errorOf?.(finding, t);
    return found || t(finding.message || 'empty_error', { type: t(errorName) });
  }

  const isEditable = isPermitted && !isClosed;
  return {
    t,
    name: t(title),
    note: isOptional && isEditable ? `(${t('optional')})` : undefined,
    value: useAtomValue(valueAtom),
    setValue: useSetAtom(actionAtom),
    isEditable,
    hasError: failure !== undefined,
    error: failure && textOf(failure),
  };
}
