import type { HttpContext } from './HttpContext';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type SearchParams = Record<string, string | number | boolean | null | undefined>;
export type HttpHeaders = Record<string, string | null | undefined>;

export interface HttpOptions {
  searchParams?: SearchParams;
  json?: unknown;
  body?: FormData | URLSearchParams;
  headers?: HttpHeaders;
  /** In milliseconds. */
  timeout?: number;
  /** For a reply in which null says something else than a missing field; others come without nulls. */
  keepsNulls?: boolean;
}

/** A request on its way out; hooks may still add to its headers and its query. */
export interface HttpRequest {
  method: HttpMethod;
  url: string;
  searchParams: SearchParams;
  headers: HttpHeaders;
  json?: unknown;
  body?: FormData | URLSearchParams;
  timeout?: number;
  context?: HttpContext;
}

export interface HttpResponse {
  status: number;
  headers: { get(name: string): string | null };
  /** The body as it came. */
  text: string;
}
