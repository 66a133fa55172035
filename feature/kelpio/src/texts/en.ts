/**
 * English texts by key, against which texts.test.ts checks the code.
 */
export const en = {};
