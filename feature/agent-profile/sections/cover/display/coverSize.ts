/** Width to height of every cover. */
const coverRatio = 376 / 266;
export const coverSize = (width: number) => ({ width, height: width / coverRatio });
