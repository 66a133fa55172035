import { UserAgent } from '@core/app-info';
import { type HttpRequest, OnInit } from '@core/http';
import { injects } from '@core/injection';
import { readHttpContext } from './readHttpContext';

export class HostOnInitUserAgent extends OnInit {
  init(request: HttpRequest) {
    const { omitHeaders } = readHttpContext(request.context);
    if (!omitHeaders?.includes('User-Agent')) OnInit.setHeader(request, 'User-Agent', UserAgent);
  }
}
injects(HostOnInitUserAgent);
