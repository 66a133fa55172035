/** Where a message appears, the system reads it out by itself. */
export const announce: typeof import('./announce.ios').announce = () => {};
