export { FormattedToken } from './FormattedToken';
export { IncognitoWebView } from './IncognitoWebView';
export { isOwnPage } from './isOwnPage';
export { SignedInPage } from './SignedInPage';
export { WebView } from './WebView';
