import type { SqlValue } from '@platform/database';
import { type Column, text } from './columns';

export type Columns = Readonly<Record<string, Column<unknown>>>;

/** A row as the app sees it. */
export type Entity<C extends Columns> = { id: string } & {
  -readonly [Field in keyof C]: ReturnType<C[Field]['read']>;
};
export type EntityOf<T> = T extends Table<infer C> ? Entity<C> : never;

/** Says how the entities of one table lie in its rows. The first column is always the id. */
export class Table<C extends Columns = Columns> {
  private readonly fields: [field: string, column: Column<unknown>][];
  readonly columnNames: readonly string[];

  constructor(
    readonly name: string,
    columns: C,
  ) {
    this.fields = Object.entries({ id: text, ...columns });
    this.columnNames = this.fields.map(([field, { name = field }]) => `"${name}"`);
  }

  columnOf(field: string) {
    return this.columnNames[this.fields.findIndex(([name]) => name === field)];
  }

  /** Without a stored row: the entity that nobody has written to yet. */
  entityOf(stored: SqlValue[] = []) {
    const values = this.fields.map(([field, column], i) => [field, column.read(stored[i] ?? null)]);
    return Object.fromEntries(values) as Entity<C>;
  }

  storedOf(entity: Entity<C>) {
    const values: Record<string, unknown> = entity;
    return this.fields.map(([field, column]) => column.write(values[field]));
  }

  /** The statements that create the table. */
  get definition() {
    const columns = this.fields.map(([, { type }], i) => `${this.columnNames[i]} ${type}`);
    const indexed = this.columnNames.filter((_, i) => this.fields[i]?.[1].isIndexed);
    return [
      `CREATE TABLE "${this.name}" (${columns}, PRIMARY KEY ("id"))`,
      ...indexed.map((name) => `CREATE INDEX "index of ${this.name}" ON "${this.name}" (${name})`),
    ];
  }
}
