import type { User } from './useUser';

/** The tokens of a new login are stored. */
export const ON_LOGIN_SUCCESS_EVENT = 'onLoginSuccess';

/** The new login may use the app. */
export const POST_LOGIN_EVENT = 'postLogin';
export type PostLogin = User;
