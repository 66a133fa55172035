import {
  HttpAuthorizationProvider,
  OnAuthorizationBeforeRequest,
  OnAuthorizationRefreshAfterResponse,
} from '@core/http';
import { ContainerModule } from '@core/injection';
import { IdentityAuthorizationProvider } from './IdentityAuthorizationProvider';
import { IdentityOnAuthorizationBeforeRequest } from './IdentityOnAuthorizationBeforeRequest';
import { IdentityOnAuthorizationRefreshAfterResponse } from './IdentityOnAuthorizationRefreshAfterResponse';

export const CoreIdentityModule = new ContainerModule(({ bind }) => {
  bind(HttpAuthorizationProvider).to(IdentityAuthorizationProvider).inSingletonScope();
  bind(OnAuthorizationBeforeRequest).to(IdentityOnAuthorizationBeforeRequest).inSingletonScope();
  bind(OnAuthorizationRefreshAfterResponse)
    .to(IdentityOnAuthorizationRefreshAfterResponse)
    .inSingletonScope();
});
