/** The query of an address, whatever its scheme. */
export const searchParamsOf = (address: string) =>
  new URLSearchParams(/\?([^#]*)/.exec(address)?.[1] ?? '');
