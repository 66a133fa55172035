export { clearCookies } from './clearCookies';
export { pageEvent } from './pageEvent';
export {
  type WebPage,
  type WebSource,
  WebView,
  type WebViewHandle,
  type WebViewProps,
} from './WebView';
