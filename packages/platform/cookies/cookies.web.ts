/** A page may neither send nor see cookies: the sandbox takes and gives them under other names. */
export const cookies: typeof import('./cookies').cookies = {
  request({ headers: { cookie, ...headers }, ...options }) {
    const renamed = cookie ? { ...headers, 'x-cookie': cookie } : headers;
    return { ...options, headers: renamed, credentials: 'omit' };
  },

  headersOf(reply) {
    const headers = Object.fromEntries(reply.headers);
    const given = headers['x-set-cookie'];
    return given ? { ...headers, 'set-cookie': given } : headers;
  },
};
