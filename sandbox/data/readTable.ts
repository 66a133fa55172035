import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The rows of a table beside this file; the first line names the columns. */
export function readTable<Column extends string>(name: string) {
  const lines = readFileSync(join(__dirname, `${name}.csv`), 'utf8')
    .trim()
    .split('\n');
  const [columns = [], ...rows] = lines.map((line) => line.split(';'));
  return rows.map(
    (row) =>
      Object.fromEntries(columns.map((column, index) => [column, row[index] ?? ''])) as Record<
        Column,
        string
      >,
  );
}
