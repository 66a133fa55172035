/**
 * Keeps the first item of each value. Items without a value are all kept: enquirers who only left
 * a phone number are not the same person.
 */
export const removeDuplicatesByKey = <Item extends object>(items: Item[], key: keyof Item) => {
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const value = item[key];
    if (value === undefined || value === null || value === '') return true;
    const isNew = !seen.has(value);
    seen.add(value);
    return isNew;
  });
};
