import { OnHttpFailureBeforeError } from '@core/http';
import { injects } from '@core/injection';

export class HostOnHttpFailureBeforeError extends OnHttpFailureBeforeError {}
injects(HostOnHttpFailureBeforeError);
