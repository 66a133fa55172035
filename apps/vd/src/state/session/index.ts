export type { Auth } from './Auth';
export { getClientId, getClientInfo, getHeader } from './clientHeaders';
export * from './loginErrors';
export * from './mfa';
export { RefreshToken } from './RefreshToken';
export type { Session, User } from './Session';
