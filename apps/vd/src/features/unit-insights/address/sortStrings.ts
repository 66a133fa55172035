/** The house number at the beginning, if there is one. */
const numberOf = (text: string) => Number.parseInt(text, 10);

function compare(one: string, other: string) {
  const [first, second] = [numberOf(one), numberOf(other)];
  if (Number.isNaN(first) && Number.isNaN(second)) return one.localeCompare(other);
  if (Number.isNaN(first)) return 1;
  return Number.isNaN(second) ? -1 : first - second;
}

/** As people count: 2, 10, 12A, and then what begins with no number. */
export const sortStrings = (texts: readonly string[]) => [...texts].sort(compare);
