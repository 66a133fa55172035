import { type AnyClass, injects } from '@core/injection';
import { success } from '@core/result';
import { from, map } from 'rxjs';
import { ObservableUseCase } from './ObservableUseCase';
import type { ReportException } from './reporterException';

// biome-ignore lint/suspicious/noExplicitAny: the operation says what it takes
type Operation = (...parameters: any[]) => Promise<unknown>;

/** A use case that runs one operation of a gateway, as a class for the container. */
export function gatewayUseCase<Name extends string, Gateway extends Record<Name, Operation>>(
  gatewayClass: AnyClass<Gateway>,
  operation: Name,
  { isReported = false } = {},
) {
  type Request = Parameters<Gateway[Name]>;
  type Data = Awaited<ReturnType<Gateway[Name]>>;

  class GatewayUseCase extends ObservableUseCase<Request, Data> {
    constructor(private readonly gateway: Gateway) {
      super();
    }

    execute(...request: Request) {
      const answer = this.gateway[operation](...request) as Promise<Data>;
      return from(answer).pipe(map(success));
    }

    onException(exception: unknown, report: ReportException, ..._request: Request) {
      if (isReported) report(exception);
    }
  }
  injects(GatewayUseCase, [gatewayClass]);
  return GatewayUseCase;
}
