/** Which slide shows, and which of the arrows lead nowhere from it. */
export function getPageState(offset: number, width: number, slides: number) {
  const page = Math.round(offset / width);
  return {
    page,
    leftDisabled: page === 0,
    rightDisabled: page !== 0 && page === slides - 1,
  };
}
