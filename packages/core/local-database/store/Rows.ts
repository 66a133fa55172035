import type { RunStatement, SqlValue } from '@platform/database';
import type { Columns, Entity, Table } from './Table';

/** For each field named: its value, or a list of values of which it is one. */
export type Where<C extends Columns> = {
  readonly [Field in keyof Entity<C>]?: SqlValue | readonly SqlValue[];
};

/** Reads the rows of the tables. */
export class Rows {
  constructor(private readonly read: RunStatement) {}

  /** The row with this id; fails when there is none. */
  async find<C extends Columns>(table: Table<C>, id: string) {
    return table.entityOf(await this.findStored(table, id));
  }

  async fetch<C extends Columns>(table: Table<C>, where?: Where<C>) {
    return (await this.select(table.columnNames, table, where)).map((row) => table.entityOf(row));
  }

  async count<C extends Columns>(table: Table<C>, where?: Where<C>) {
    const [row] = await this.select(['COUNT(*)'], table, where);
    return Number(row?.[0] ?? 0);
  }

  protected async findStored<C extends Columns>(table: Table<C>, id: string) {
    const [row] = await this.select(table.columnNames, table, { id });
    if (!row) throw new Error(`No row ${id} in ${table.name}`);
    return row;
  }

  protected select<C extends Columns>(what: readonly string[], table: Table<C>, where?: Where<C>) {
    const [condition, parameters] = conditionOf(table, where);
    return this.read(`SELECT ${what} FROM "${table.name}" ${condition}`, parameters);
  }
}

export function conditionOf<C extends Columns>(table: Table<C>, where: Where<C> = {}) {
  const wanted = Object.entries<SqlValue | readonly SqlValue[] | undefined>(where).map(
    ([field, value = null]) => ({ column: table.columnOf(field), values: [value].flat() }),
  );
  const tests = wanted.map(({ column, values }) => `${column} IN (${values.map(() => '?')})`);
  return [
    `WHERE ${['TRUE', ...tests].join(' AND ')}`,
    wanted.flatMap(({ values }) => values),
  ] as const;
}
