/** Reads rows whose cells stand between bars, each by the names in the first row. */
export function readTable(text: string): Record<string, string>[] {
  const [names = [], ...rows] = text
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()));
  return rows.map((cells) =>
    Object.fromEntries(names.map((name, column) => [name, cells[column] ?? ''])),
  );
}
