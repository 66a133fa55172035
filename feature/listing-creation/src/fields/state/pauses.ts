import { debounce, defer, finalize, type Observable, race, Subject, tap, timer } from 'rxjs';

const ends = new Subject<void>();

/** Ends every pause that a typed text still waits for, so that a check or a save finds the text. */
export const endPauses = () => ends.next();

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
