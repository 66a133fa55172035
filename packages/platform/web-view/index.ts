export { clearCookies } from './clearCookies';
export { pageEvent, scriptLiteral } from './pageEvent';
export {
  type WebPage,
  type WebSource,
  WebView,
  type WebViewHandle,
  type WebViewProps,
} from './WebView';
