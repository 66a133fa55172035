/** A thumb that points up, on 24 by 24 points. */
export const thumb =
  'M7.5 11L11.2 3.5A2.3 2.3 0 0 1 13.5 5.8V9.5H18.3A2 2 0 0 1 20.3 11.8L19.2 18.3A2 2 0 0 1 17.2 20H7.5zM7.5 11V20H4.5A1 1 0 0 1 3.5 19V12A1 1 0 0 1 4.5 11z';
