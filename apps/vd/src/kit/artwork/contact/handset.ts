/** A phone's handset on 24 by 24 points. */
export const handset =
  'M8.4 3.5H5.5A2 2 0 0 0 3.5 5.6A15.6 15.6 0 0 0 18.4 20.5A2 2 0 0 0 20.5 18.5V15.6L16 13.7 14.1 16A12.4 12.4 0 0 1 8 9.9L10.3 8z';
