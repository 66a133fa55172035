import { NO_INTERNET_ERROR as noInternet } from '@core/http/failures';
import type { ValueOf } from './ValueOf';

/** What a request fails with while the phone is offline. Nobody logs it. */
export const NO_INTERNET_ERROR = noInternet;

export const RequestRetryType = { Snackbar: 'SNACKBAR', None: 'NONE' } as const;
export type RequestRetryType = ValueOf<typeof RequestRetryType>;

export const Environment = {
  Sandbox: 'Sandbox',
  Integration: 'Integration',
  Staging: 'Staging',
  Production: 'Production',
} as const;
export type Environment = ValueOf<typeof Environment>;

export const OutageStatus = { Act: 'ACT' } as const;
