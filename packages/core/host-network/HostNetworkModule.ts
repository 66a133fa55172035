import { HttpAuthenticationClient, HttpClient, OnBeforeError, OnInit } from '@core/http';
import { ContainerModule } from '@core/injection';
import { HostHttpAuthenticationClient } from './HostHttpAuthenticationClient';
import { HostHttpClient } from './HostHttpClient';
import { HostOnHttpFailureBeforeError } from './HostOnHttpFailureBeforeError';
import { HostOnInitLocaleParam } from './HostOnInitLocaleParam';
import { HostOnInitRegionParam } from './HostOnInitRegionParam';
import { HostOnInitUserAgent } from './HostOnInitUserAgent';
import { HostOnInitXClientAuth } from './HostOnInitXClientAuth';

export const HostNetworkModule = new ContainerModule(({ bind }) => {
  bind(OnInit).to(HostOnInitUserAgent).inSingletonScope();
  bind(OnInit).to(HostOnInitRegionParam).inSingletonScope();
  bind(OnInit).to(HostOnInitLocaleParam).inSingletonScope();
  bind(OnInit).to(HostOnInitXClientAuth).inSingletonScope();
  bind(OnBeforeError).to(HostOnHttpFailureBeforeError).inSingletonScope();
  bind(HttpClient).to(HostHttpClient).inSingletonScope();
  bind(HttpAuthenticationClient).to(HostHttpAuthenticationClient).inSingletonScope();
});
