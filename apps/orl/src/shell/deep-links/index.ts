export { DeepLinkContext, useDeepLink } from './DeepLinkContext';
export { DeepLinkHandler } from './DeepLinkHandler';
export { type Linking, useBootstrapDeepLinks } from './useBootstrapDeepLinks';
