export { CoreIdentityModule } from './CoreIdentityModule';
export { refreshedTokens } from './refreshedTokens';
export { sessionItem } from './sessionItem';
