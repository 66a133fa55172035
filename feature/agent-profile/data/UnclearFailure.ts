import { ConnectionFailure } from '@core/http';

/** Nobody can tell whether the service has done what it was asked for. */
export class UnclearFailure extends ConnectionFailure {
  override name = 'UnclearFailure';
}
