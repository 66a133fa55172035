/** Joins the parts with one slash, whatever slashes they bring. Empty parts are left out. */
export const addressOf = (baseUrl = '', version = '', path = '') =>
  [baseUrl.replace(/\/+$/, ''), version, path.replace(/^\/+/, '')].filter(Boolean).join('/');
