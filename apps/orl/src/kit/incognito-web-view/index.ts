export { IncognitoWebView } from './IncognitoWebView';
