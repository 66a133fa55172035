export const ContextParams = ['region', 'locale'] as const;
export const ContextHeaders = ['User-Agent'] as const;

/** What holds for every request of one API. */
export interface HttpContext {
  unauthenticated?: boolean;
  useXClientAuth?: boolean;
  omitParams?: readonly string[];
  omitHeaders?: readonly string[];
}
