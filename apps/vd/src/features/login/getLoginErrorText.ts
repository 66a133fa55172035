import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import {
  INVALID_USER_CREDENTIAL,
  type LoginError,
  UNSUPPORTED_ACCOUNT_TYPE,
  USER_IS_NOT_AN_AGENT,
} from '@vd/domain/session/loginErrors';

const texts = new Map([
  [INVALID_USER_CREDENTIAL, 'login.error_wrong_credentials'],
  [UNSUPPORTED_ACCOUNT_TYPE, 'login.unsupported_account_type'],
  [USER_IS_NOT_AN_AGENT, 'login.error_not_an_agent'],
]);

/** Why nobody was logged in, in the agent's language where we know the reason. */
export function getLoginErrorText(
  formatMessage: FormatMessage,
  { name = '', message }: LoginError = {},
) {
  const id = texts.get(name);
  if (id) return formatMessage({ id });
  return message || formatMessage({ id: 'common.unexpected_error' });
}
