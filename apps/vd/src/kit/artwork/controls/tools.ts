/** A cup on 20 by 19 points, and the pencil and the ruler that stand in it. */
export const cup = 'M3 8.5H17L15.8 16.4A1.5 1.5 0 0 1 14.3 17.7H5.7A1.5 1.5 0 0 1 4.2 16.4z';
export const pencilAndRuler =
  'M5 8.5L3.4 3.8 4.2 1.2 6.6 2.8 8.6 8.5M11.2 8.5L12.6 1.4 16.6 2.2 15.3 8.5M12.1 3.9L13.6 4.2M11.7 6.1L13.2 6.4';
