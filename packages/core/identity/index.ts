export { lostLogins, refreshedTokens, refreshes } from '@core/identity/tokenEvents';
export { CoreIdentityModule } from './CoreIdentityModule';
export { localeRecord, tokenRecord } from './coreRecords';
export { sessionItem } from './sessionItem';
