export { CoreIdentityModule } from './CoreIdentityModule';
export { refreshedTokens } from './refreshedTokens';
export { refreshes } from './refreshes';
export { sessionItem } from './sessionItem';
