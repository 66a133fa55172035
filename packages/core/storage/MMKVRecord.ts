import type { MMKV } from 'react-native-mmkv';
import { map, Observable } from 'rxjs';

/** One fact that is kept across launches, under its own key. */
export abstract class MMKVRecord<T> {
  constructor(
    protected readonly mmkv: MMKV,
    protected readonly key: string,
  ) {}

  abstract get(): T;
  abstract set(value: NonNullable<T>): void;

  exist() {
    return this.mmkv.contains(this.key);
  }

  delete() {
    this.mmkv.remove(this.key);
  }

  /** The value now and after every change, whoever makes it. */
  observe(): Observable<T> {
    return new Observable<void>((subscriber) => {
      subscriber.next();
      const listener = this.mmkv.addOnValueChangedListener((key) => {
        if (key === this.key) subscriber.next();
      });
      return () => listener.remove();
    }).pipe(map(() => this.get()));
  }
}
