/** Tomorrow: the first day that can be chosen for something to come. */
export function getMinimumDate() {
  const date = new Date();
  date.setDate(date.getDate() + 1);
  return date;
}
