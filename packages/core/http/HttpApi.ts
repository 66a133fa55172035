import type { HttpClient } from './HttpClient';
import type { HttpContext } from './HttpContext';
import type { HttpOrigin } from './HttpOrigin';
import type { HttpHeaders, HttpMethod, HttpOptions, SearchParams } from './HttpRequest';
import { withoutNulls } from './withoutNulls';

interface HttpDefaults {
  headers?: HttpHeaders;
  searchParams?: SearchParams;
}

/** Sends the requests of one service. */
export class HttpApi {
  constructor(
    readonly origin: HttpOrigin,
    private readonly client: HttpClient,
    private readonly context?: HttpContext,
    private readonly defaults: HttpDefaults = {},
  ) {}

  get = this.sender('GET');
  post = this.sender('POST');
  put = this.sender('PUT');
  patch = this.sender('PATCH');
  delete = this.sender('DELETE');
  instance = this.sender('GET');

  private sender(method: HttpMethod) {
    return (path: string, { searchParams, headers, keepsNulls, ...options }: HttpOptions = {}) => {
      const response = this.client.send({
        ...options,
        method,
        url: `${this.origin.origin()}/${path}`,
        searchParams: { ...this.defaults.searchParams, ...searchParams },
        headers: { ...this.defaults.headers, ...headers },
        context: this.context,
      });
      // A caller that never asks for the body has no use for the failure either.
      response.catch(() => {});
      return {
        /** The body. An empty one is nothing. */
        json: async <T = unknown>() => {
          const { text } = await response;
          const body = text === '' ? undefined : JSON.parse(text);
          return (keepsNulls ? body : withoutNulls(body)) as T;
        },
      };
    };
  }
}
