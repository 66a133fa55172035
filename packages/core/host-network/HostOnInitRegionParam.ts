import { BUILD_PROFILE, marketOf } from '@core/env';
import { type HttpRequest, OnInit } from '@core/http';
import { injects } from '@core/injection';
import { readHttpContext } from './readHttpContext';

const region = marketOf(BUILD_PROFILE);

export class HostOnInitRegionParam extends OnInit {
  init(request: HttpRequest) {
    const { omitParams } = readHttpContext(request.context);
    if (!omitParams?.includes('region')) OnInit.setSearchParam(request, 'region', region);
  }
}
injects(HostOnInitRegionParam);
