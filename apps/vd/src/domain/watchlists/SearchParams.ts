/** A search as a service or a web page names it. */
export type SearchParams = Record<
  string,
  string | number | boolean | readonly string[] | null | undefined
>;
