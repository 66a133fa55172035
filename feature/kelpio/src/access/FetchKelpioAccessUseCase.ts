import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { brand } from './brand';
import { KelpioEntitlementsResource } from './KelpioEntitlementsResource';

export class FetchKelpioAccessUseCase extends ObservableUseCase<[agentId: string], boolean> {
  constructor(private readonly resource: KelpioEntitlementsResource) {
    super();
  }

  execute(agentId: string) {
    const answer = this.resource.getEntitlements(agentId, brand);
    return from(answer).pipe(map((entitlements) => success(!!entitlements?.hasAccess)));
  }

  onException() {}
}
injects(FetchKelpioAccessUseCase, [KelpioEntitlementsResource]);
