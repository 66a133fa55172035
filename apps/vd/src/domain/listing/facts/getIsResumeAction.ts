/** A listing that was ended before it expired goes on where it stopped. Takes seconds. */
export const getIsResumeAction = (expiry?: number) =>
  expiry !== undefined && expiry * 1000 > Date.now();
