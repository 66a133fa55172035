/** Scheme, host and port of an address; nothing when it is none. */
export const originOf = (address = '') => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};
