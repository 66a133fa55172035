interface CookieRequest extends RequestInit {
  headers: Record<string, string>;
}

/** Cookies that the app itself sends and keeps; the phone's own store takes no part. */
export const cookies = {
  /** What `fetch` is to be told for a request whose headers may hold a "cookie". */
  request: (options: CookieRequest): RequestInit => ({ ...options, credentials: 'omit' }),

  /** The headers of a reply by their names in lower case, "set-cookie" among them. */
  headersOf(reply: Response) {
    const headers: Record<string, string> = {};
    reply.headers.forEach((value, name) => {
      headers[name.toLowerCase()] = value;
    });
    return headers;
  },
};
