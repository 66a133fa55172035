export { DeepLinkContext, useDeepLink } from './DeepLinkContext';
export { DeepLinkHandler } from './DeepLinkHandler';
export { linkBeforeLogin } from './linkBeforeLogin';
export { type Linking, useBootstrapDeepLinks } from './useBootstrapDeepLinks';
