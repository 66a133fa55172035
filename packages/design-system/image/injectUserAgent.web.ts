/** The browser names itself. */
export const injectUserAgent = <Source>(source: Source) => source;
