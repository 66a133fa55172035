import { debounce, defer, finalize, type Observable, race, Subject, tap, timer } from 'rxjs';

const ends = new Subject<void>();
const heldTexts = new Set<() => void>();

/** Has a text that a control still keeps to itself handed on when all pauses end. */
export function holdText(handOn: () => void) {
  heldTexts.add(handOn);
  return () => heldTexts.delete(handOn);
}

/** Ends every pause that a typed text still waits for, so that a check or a save finds the text. */
export function endPauses() {
  for (const handOn of [...heldTexts]) handOn();
  ends.next();
}

/**
 * Lets the last value before each pause of `wait` milliseconds through. One that still waits when
 * nobody listens any more, as when the agent leaves the step, goes to `write`.
 */
export const pauses =
  <Value>(wait: number, write: (value: Value) => Observable<unknown>) =>
  (values: Observable<Value>) =>
    defer(() => {
      let waiting: Value[] = [];
      return values.pipe(
        tap((value) => {
          waiting = [value];
        }),
        debounce(() => race(timer(wait), ends)),
        tap(() => {
          waiting = [];
        }),
        finalize(() => {
          for (const value of waiting) write(value).subscribe();
        }),
      );
    });
