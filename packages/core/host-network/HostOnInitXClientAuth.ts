import { Config } from '@core/env';
import { type HttpRequest, OnInit } from '@core/http';
import { injects } from '@core/injection';
import { readHttpContext } from './readHttpContext';

/** The credentials with which the app itself, not an agent, calls a service. */
class XClientAuth {
  id() {
    return Config.CLIENT_ID;
  }

  secret() {
    return Config.CLIENT_SECRET;
  }
}
injects(XClientAuth);

export class HostOnInitXClientAuth extends OnInit {
  constructor(private readonly client: XClientAuth) {
    super();
  }

  init(request: HttpRequest) {
    if (!readHttpContext(request.context).useXClientAuth) return;
    OnInit.setHeader(request, 'X-CLIENTID', this.client.id());
    OnInit.setHeader(request, 'X-CLIENTSECRET', this.client.secret());
  }
}
injects(HostOnInitXClientAuth, [XClientAuth]);
