/** The container's token of the default key-value store. */
export const mmkvId = Symbol('mmkvId');
