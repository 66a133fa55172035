export { ListingManagementWebview, type WebViewHandle } from './ListingManagementWebview';
export { ListingManagementWebviewAction } from './ListingManagementWebviewAction';
