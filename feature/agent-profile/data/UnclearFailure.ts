import { ConnectionFailure } from '@core/http';

interface Options extends ErrorOptions {
  /** It does no harm to send it once more. */
  mayRepeat?: boolean;
}

/** Nobody can tell whether the service has done what it was asked for. */
export class UnclearFailure extends ConnectionFailure {
  override name = 'UnclearFailure';
  readonly mayRepeat: boolean;

  constructor({ mayRepeat = false, ...options }: Options) {
    super(options);
    this.mayRepeat = mayRepeat;
  }
}
