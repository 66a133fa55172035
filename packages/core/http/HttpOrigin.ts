/** Where a service is. */
export abstract class HttpOrigin {
  /** Scheme and host, without a trailing slash. */
  abstract origin(): string;

  get url() {
    return new URL(this.origin());
  }
}
