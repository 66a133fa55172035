import { CurrentLocaleRecord } from '@core/i18n';
import { AuthTokenRecord } from '@core/storage';
import { defaultStore } from '@platform/storage';

// Where the shared features read in whose name they send requests, and in which language.
export const tokenRecord = () => new AuthTokenRecord(defaultStore());
export const localeRecord = () => new CurrentLocaleRecord(defaultStore());
