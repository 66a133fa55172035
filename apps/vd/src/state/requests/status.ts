// What a store says of its requests. `error` is that of the last one, if it failed.

export interface LoadStatus<Failure = unknown> {
  loading: boolean;
  /** A request has ended, however it did. */
  loaded: boolean;
  error?: Failure;
}

export interface FetchInfo<Failure = unknown> {
  isLoading: boolean;
  error?: Failure;
}

export interface Outcome {
  loading: boolean;
  loaded: boolean;
  success: boolean;
}
