/** Of a play button, on 24 by 24 points. */
export const triangle =
  'M7 5.2V18.8A1.2 1.2 0 0 0 8.8 19.8L19.9 13A1.2 1.2 0 0 0 19.9 11L8.8 4.2A1.2 1.2 0 0 0 7 5.2z';
