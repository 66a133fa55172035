/** The isolated pages of the browser's web view keep none. */
export const clearCookies = async () => {};
