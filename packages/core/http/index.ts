export * from './failures';
export { HttpApi } from './HttpApi';
export { HttpAuthenticationClient, HttpClient } from './HttpClient';
export { ContextHeaders, ContextParams, type HttpContext } from './HttpContext';
export { HttpOrigin } from './HttpOrigin';
export type * from './HttpRequest';
export * from './hooks';
export { OnHttpFailureBeforeError } from './OnHttpFailureBeforeError';
export { pathOf } from './pathOf';
