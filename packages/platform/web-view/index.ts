export { clearCookies } from './clearCookies';
export {
  type WebPage,
  type WebSource,
  WebView,
  type WebViewHandle,
  type WebViewProps,
} from './WebView';
