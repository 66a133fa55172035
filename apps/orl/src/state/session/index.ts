export { AuthenticationHandler } from './AuthenticationHandler';
export { formatCookie } from './formatCookie';
export { followRefreshes, keepLogin } from './keepLogin';
export type { Login } from './Login';
export { forgetAgent, session, signOut, signOutIfInvalid } from './signOut';
