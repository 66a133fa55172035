import type { Result } from '@core/result';
import type { ObservableUseCase } from '@core/usecase';
import { atom, type Getter } from 'jotai';
import { Subject, switchMap, tap } from 'rxjs';
import { atomOfDraft } from './atomOfDraft';
import type { Check } from './checkOf';
import { pauses } from './pauses';

interface Setter<Value, Answer> {
  // biome-ignore lint/suspicious/noExplicitAny: the container fills the constructor, whatever it takes
  new (...parameters: any[]): ObservableUseCase<[answer: Answer], unknown>;
  answerOf(draftId: string, value: Value): Answer;
}

interface Options<Value, Answer> {
  /** Where the values come in; another field may share it. */
  input?: Subject<Value>;
  /** Writes only the last of the values that follow each other within so many milliseconds. */
  wait?: number;
  /** What the answer holds besides the value. */
  add?: (value: Value, get: Getter) => Partial<Answer>;
  /** Whether a value is worth a check. */
  isChecked?: (value: Value) => boolean;
  /** Called after each write. */
  onWritten?: (get: Getter) => void;
}

/**
 * A field's way into the draft: the atom that takes what the agent enters, and the atom with the
 * outcome of the newest write. Values are written only while somebody reads the second atom. After
 * each write, a failed one too, `check` starts.
 */
export function inputOf<Value, Answer>(
  setter: Setter<Value, Answer>,
  check?: Check,
  {
    input = new Subject<Value>(),
    wait = 0,
    add,
    isChecked = () => true,
    onWritten,
  }: Options<Value, Answer> = {},
) {
  const actionAtom = atom(null, (_get, _set, value: Value) => input.next(value));
  const resultAtom = atomOfDraft<Result>((draftId, invoke, get) => {
    const write = (value: Value) =>
      invoke(setter, { ...setter.answerOf(draftId, value), ...add?.(value, get) });
    return (wait ? input.pipe(pauses(wait, write)) : input).pipe(
      switchMap((value) =>
        write(value).pipe(
          tap(() => {
            if (isChecked(value)) check?.next();
            onWritten?.(get);
          }),
        ),
      ),
    );
  });
  return [actionAtom, resultAtom] as const;
}
