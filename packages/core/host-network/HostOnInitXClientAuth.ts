import { type HttpRequest, OnInit } from '@core/http';
import { injects } from '@core/injection';
import { readHttpContext } from './readHttpContext';
import { XClientAuth } from './XClientAuth';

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
