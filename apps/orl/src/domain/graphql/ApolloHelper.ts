import { type TextKey, t } from '@orl/base/texts/t';
import { showDialog } from '@platform/dialogs';
import type { GraphqlError, NetworkError } from './GraphqlFailure';
import { getUserAgent } from './getUserAgent';
import { type LocalizedText, localize } from './localize';

type Code = string | number;

export interface ReferenceValue {
  code: Code;
  description?: string;
  label?: string;
  parent?: ReferenceValue | null;
  children?: ReferenceValue[] | null;
  remark?: string | null;
}

export interface ReferenceType {
  name: string;
  values: ReferenceValue[];
}

/** What the failure of an operation tells; other errors tell nothing of it. */
interface Failure {
  graphQLErrors?: GraphqlError[];
  networkError?: NetworkError | null;
}

type Maybe<T> = T | null | undefined;

const indexOfCode = (values: Maybe<ReferenceValue[]>, code: Maybe<Code>) =>
  values && code != null ? values.findIndex((value) => value.code === code) : -1;

/** Stands for "nothing chosen" in lists of choices. */
const nothingChosen = -999;

const codeOfIndex = (values: Maybe<ReferenceValue[]>, index: Maybe<number>) =>
  index == null || index === nothingChosen ? null : (values?.[index]?.code ?? null);

const textsOf = ({ statusCode, errors, message }: GraphqlError) =>
  statusCode && errors
    ? consolidateError(statusCode, errors)
    : { errorTitle: t('error_title_sorry'), errorMessage: message };

const networkMessage = (error: Failure) =>
  error.networkError?.statusCode
    ? errorMessage(error.networkError.statusCode)
    : t('error_reason_general');

const notValidError = (error: Failure) => !error.graphQLErrors?.length && !error.networkError;

const showError = (title: string, message: string, close: () => void) =>
  showDialog({ title, message, buttons: [{ text: t('ok'), onPress: close }] });

/** Reads codes and texts of the brand's services, and tells agents of their errors. */
export const ApolloHelper = {
  referencesOfType: (types: Maybe<ReferenceType[]>, name: Maybe<string>) =>
    types?.find((type) => type.name === name)?.values ?? [],

  indexOfCode,

  descriptionOfCode: (values: Maybe<ReferenceValue[]>, code: Code) =>
    values?.[indexOfCode(values, code)]?.description ?? code,

  codeOfIndex,

  indicesOfCodes: (values: Maybe<ReferenceValue[]>, codes: Maybe<Code[]>) =>
    (values ?? []).flatMap(({ code }, index) => (codes?.includes(code) ? [index] : [])),

  codesOfIndices: (values: Maybe<ReferenceValue[]>, indices: Maybe<number[]>) =>
    values && indices ? indices.map((index) => codeOfIndex(values, index)) : [],

  referenceToCode: ({ code }: ReferenceValue) => code,
  referenceToDescription: ({ description }: ReferenceValue) => description,

  localize,
  localizedExists: (text: Maybe<LocalizedText>) => !!Object(text).en_GB,

  getCurrentLanguageCode: () => 'en-GB',
  getUserAgent,

  /** Shows what went wrong; nothing for an error that no operation caused. */
  handleError(error: string | Failure, close = () => {}) {
    if (typeof error === 'string') return showError(t('error_title_sorry'), error, close);
    if (notValidError(error)) return;
    const [first] = error.graphQLErrors ?? [];
    const { errorTitle, errorMessage: message } = first
      ? textsOf(first)
      : { errorTitle: '', errorMessage: networkMessage(error) };
    const title = errorTitle.trim() ? errorTitle : t('error_title_sorry');
    showError(title, message || t('error_reason_general'), close);
  },

  getErrorMessage: (error: Failure) =>
    error.graphQLErrors?.length
      ? error.graphQLErrors.map((one) => textsOf(one).errorMessage).join('\n')
      : networkMessage(error),

  clean: <Value>(value: Value) => value || null,
  notValidError,
};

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
function errorMessage(statusCode: number, errorCode?: string) {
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
