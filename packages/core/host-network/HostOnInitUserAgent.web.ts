import { OnInit } from '@core/http';
import { injects } from '@core/injection';

/** A browser names itself, and refuses to carry another name. */
export class HostOnInitUserAgent extends OnInit {
  init() {}
}
injects(HostOnInitUserAgent);
