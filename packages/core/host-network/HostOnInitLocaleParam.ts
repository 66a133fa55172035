import { type HttpRequest, OnInit } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { readHttpContext } from './readHttpContext';

export class HostOnInitLocaleParam extends OnInit {
  constructor(private readonly locale: CurrentLocaleRecord) {
    super();
  }

  init(request: HttpRequest) {
    const { omitParams } = readHttpContext(request.context);
    if (!omitParams?.includes('locale')) {
      OnInit.setSearchParam(request, 'locale', this.locale.get());
    }
  }
}
injects(HostOnInitLocaleParam, [CurrentLocaleRecord]);
