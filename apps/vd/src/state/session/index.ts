export type { Auth } from './Auth';
export { getClientId, getClientInfo, getHeader } from './clientHeaders';
export * from './loginErrors';
export * from './mfa';
export type { Session, User } from './Session';
