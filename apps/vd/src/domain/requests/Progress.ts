import { makeAutoObservable, observableRef } from 'mobx';

/** How the last request of a kind stands. Screens read the two flags under either name. */
export class Progress {
  loading: boolean;
  /** A request has ended, however it did. */
  loaded = false;
  error?: unknown = undefined;

  /** What is fetched as soon as a screen opens counts as loading before that. */
  constructor({ loading = false } = {}) {
    this.loading = loading;
    makeAutoObservable(this, { error: observableRef });
  }

  get isLoading() {
    return this.loading;
  }

  get isLoaded() {
    return this.loaded;
  }

  get success() {
    return this.loaded && !this.error;
  }

  begin() {
    this.loading = true;
    this.loaded = false;
    this.error = undefined;
  }

  end(error?: unknown) {
    this.loading = false;
    this.loaded = true;
    this.error = error;
  }
}
