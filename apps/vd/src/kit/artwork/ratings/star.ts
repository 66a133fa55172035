/** On 10 by 10 points, and its left half. */
export const star =
  'M5 .35L6.38 3.45 9.76 3.8 7.23 6.08 7.94 9.4 5 7.7 2.06 9.4 2.77 6.08 .24 3.8 3.62 3.45z';
export const leftHalf = 'M5 .35V7.7L2.06 9.4 2.77 6.08 .24 3.8 3.62 3.45z';

export const LIT = '#FCB40A';
export const UNLIT = '#CCC';
