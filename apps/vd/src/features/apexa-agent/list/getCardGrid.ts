const margin = 16;
const minWidth = 170;

/** How many cards stand side by side, and the space between them. */
export function getCardGrid(width: number) {
  const columns = Math.max(2, Math.floor((width - 2 * margin) / minWidth));
  return { columns, gap: columns < 4 ? 8 : 16 };
}
