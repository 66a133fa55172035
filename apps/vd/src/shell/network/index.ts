export { BackgroundUploadService, type PickedFile } from './BackgroundUploadService';
export { dataOf, type GraphqlReply } from './dataOf';
export { RequestCancelled, RequestFailure, refusalOf, statusOf } from './failures';
export { NetworkService, type RequestConfig, type WholeReply } from './NetworkService';
export { cancelRequests, type Retry } from './request';
export { provideRequestStores, type Resume } from './requestStores';
