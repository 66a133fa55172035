/** Two open links and the bar between them, level, on 24 by 24 points. */
export const chain =
  'M10 7.5H7A4.5 4.5 0 0 0 7 16.5H10M14 7.5H17A4.5 4.5 0 0 1 17 16.5H14M8.5 12H15.5';
