import { ContextHeaders, ContextParams, type HttpContext } from '@core/http';

/** What a request's context says; names that it may not omit count for nothing. */
export function readHttpContext(context: HttpContext = {}) {
  const { unauthenticated, useXClientAuth, omitParams, omitHeaders } = context;
  return {
    unauthenticated,
    useXClientAuth,
    omitParams: omitParams && ContextParams.filter((name) => omitParams.includes(name)),
    omitHeaders: omitHeaders && ContextHeaders.filter((name) => omitHeaders.includes(name)),
  };
}
