export { CoreIdentityModule } from './CoreIdentityModule';
export { localeRecord, tokenRecord } from './coreRecords';
export { lostLogins } from './lostLogins';
export { refreshedTokens } from './refreshedTokens';
export { refreshes } from './refreshes';
export { sessionItem } from './sessionItem';
