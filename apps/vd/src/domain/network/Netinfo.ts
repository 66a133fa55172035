import { makeAutoObservable } from 'mobx';

/** What the offline snackbar shows, and the requests that it sends again. */
export class Netinfo {
  isRefreshCTAVisible = true;
  isSnackbarVisible = false;
  pendingRetries = new Map<string, () => void>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  showSnackbar() {
    this.isSnackbarVisible = true;
  }

  hideSnackbar(retryId: string) {
    this.isSnackbarVisible = false;
    this.pendingRetries.delete(retryId);
  }

  retry() {
    const retries = [...this.pendingRetries.values()];
    // First: a request that fails again at once comes back to wait for the next time.
    this.clear();
    for (const sendAgain of retries) sendAgain();
  }

  clear() {
    this.isSnackbarVisible = false;
    this.pendingRetries.clear();
  }
}
