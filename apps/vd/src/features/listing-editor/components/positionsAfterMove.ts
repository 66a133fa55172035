/** The new place of each item of a list by its old one, after one of them was put elsewhere. */
export const positionsAfterMove = (length: number, from: number, to: number) =>
  Array.from({ length }, (_, position) => {
    if (position === from) return to;
    // Those in between make room.
    if (position > from && position <= to) return position - 1;
    return position < from && position >= to ? position + 1 : position;
  });
