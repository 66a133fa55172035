import { HttpApi, HttpAuthenticationClient, type HttpOrigin, type Tokens } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const LoginOrigin = originOf('login');

class LoginApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpAuthenticationClient) {
    super(origin, client, { unauthenticated: true, useXClientAuth: true });
  }
}
injects(LoginApi, [LoginOrigin, HttpAuthenticationClient]);

interface RefreshRequest {
  grant_type: 'refresh_token';
  refresh_token: string;
}

export class V1JwtResource {
  constructor(private readonly api: LoginApi) {}

  async refreshToken(request: RefreshRequest): Promise<Tokens> {
    const body = new URLSearchParams({ ...request });
    const reply = await this.api.post('v1/jwt/refresh-token', { body }).json<Partial<Tokens>>();
    if (!reply.accessToken || !reply.refreshToken) throw new Error('The reply holds no tokens.');
    return { accessToken: reply.accessToken, refreshToken: reply.refreshToken };
  }
}
injects(V1JwtResource, [LoginApi]);
