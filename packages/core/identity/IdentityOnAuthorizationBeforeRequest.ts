import {
  HttpAuthorizationProvider,
  type HttpRequest,
  OnAuthorizationBeforeRequest,
} from '@core/http';
import { injects } from '@core/injection';

export class IdentityOnAuthorizationBeforeRequest extends OnAuthorizationBeforeRequest {
  constructor(private readonly provider: HttpAuthorizationProvider) {
    super();
  }

  beforeRequest(request: HttpRequest) {
    const token = this.provider.getAccessToken();
    request.headers.Authorization = token && `Bearer ${token}`;
  }
}
injects(IdentityOnAuthorizationBeforeRequest, [HttpAuthorizationProvider]);
