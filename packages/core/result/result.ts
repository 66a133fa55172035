export interface LoadingResult {
  status: 'loading';
}
export interface SuccessResult<T> {
  status: 'success';
  data: T;
}
export interface FailureResult {
  status: 'failure';
  exception: unknown;
}
/** What a use case has to say so far. */
export type Result<T = unknown> = LoadingResult | SuccessResult<T> | FailureResult;

export const Loading: LoadingResult = { status: 'loading' };

// biome-ignore lint/suspicious/noConfusingVoidType: so that the data may be left out, and `map(success)` keeps its type
export const success = <T = undefined>(data: T | void): SuccessResult<T> => ({
  status: 'success',
  data: data as T,
});

export const failure = (exception: unknown): FailureResult => ({ status: 'failure', exception });

/** The data of a success, or the fallback while there is none. */
export const succeededOr = <T, F>(result: Result<T> | undefined, fallback: F) =>
  result?.status === 'success' ? (result.data ?? fallback) : fallback;
