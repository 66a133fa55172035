import { Config } from '@core/env';
import { injects } from '@core/injection';

/** The credentials with which the app itself, not an agent, calls a service. */
export class XClientAuth {
  id() {
    return Config.CLIENT_ID;
  }

  secret() {
    return Config.CLIENT_SECRET;
  }
}
injects(XClientAuth);
