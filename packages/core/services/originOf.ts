import { Config } from '@core/env';
import { HttpOrigin } from '@core/http';
import { injects } from '@core/injection';
import type { ServiceName } from '@platform/settings';

/** The origin of a service, as a class for the container. The address is a setting of the build. */
export function originOf(service: ServiceName) {
  class ServiceOrigin extends HttpOrigin {
    origin() {
      return Config.ORIGINS[service];
    }
  }
  injects(ServiceOrigin, [], 'Singleton');
  return ServiceOrigin;
}
