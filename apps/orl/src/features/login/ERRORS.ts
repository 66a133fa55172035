/** What the services say of a login. */
export const ERRORS = Object.freeze({
  PERMISSION_DENY_USING_CUSTOMER_TOOLS: 'PERMISSION_DENY_USING_CUSTOMER_TOOLS',
  EXPIRY_CUSTOMER: 'EXPIRY_CUSTOMER',
  ERR_MIGRATED_USER: 'ERR_MIGRATED_USER',
  ERR_USER_NOT_FOUND: 'ERR_USER_NOT_FOUND',
  ERR_INVALID_CREDENTIAL: 'ERR_INVALID_CREDENTIAL',
  /** Said by the phone. */
  OFFLINE: 'OFFLINE',
});

/** The code of a refusal of the login service, which lies as JSON in the message. */
export function codeOf(error: unknown): string | undefined {
  try {
    return JSON.parse(Object(error).message).code;
  } catch {
    return undefined;
  }
}
