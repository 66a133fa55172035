import { type TextKey, t } from '../texts';

interface KnownError {
  statusCode: number;
  /** Absent where the status alone says enough. */
  errorCode?: string;
  errorTitle?: string;
  stringKey?: TextKey;
  errorMessage?: string;
}

const known: KnownError[] = [
  { statusCode: 401, stringKey: 'error_logged_out' },
  { statusCode: 403, errorCode: 'EXPIRY_CUSTOMER', stringKey: 'error_account_expired' },
  {
    statusCode: 403,
    errorCode: 'PERMISSION_DENY_USING_CUSTOMER_TOOLS',
    stringKey: 'no_login_permission',
  },
  { statusCode: 503, stringKey: 'error_maintenance' },
];

const find = (statusCode: number, errorCode?: string) =>
  known.find((error) => error.statusCode === statusCode && error.errorCode === errorCode);

/** What to tell the agent of an error. */
export function errorMessage(statusCode: number, errorCode?: string) {
  const error = find(statusCode, errorCode);
  if (!error) return t('error_reason_general');
  return error.stringKey ? t(error.stringKey) : (error.errorMessage ?? '');
}

/** One title and one message for all the codes of an error. */
export function consolidateError(statusCode: number, errorCodes: string[]) {
  if (!statusCode) return { errorTitle: '', errorMessage: '' };
  return {
    errorTitle: errorCodes.map((code) => find(statusCode, code)?.errorTitle ?? '').join('\n'),
    errorMessage: errorCodes.map((code) => errorMessage(statusCode, code)).join('\n'),
  };
}
