import type { RunStatement, SqlValue } from '@platform/database';
import { conditionOf, Rows, type Where } from './Rows';
import type { Columns, Entity, Table } from './Table';

/** Sets the fields of a row; of a new one also the id, if it is to have one of its own. */
export type Fill<E> = (row: E) => void;

/** A row that was written, or, without what is stored now, destroyed. */
export interface Change {
  readonly table: Table;
  readonly id: SqlValue | undefined;
  readonly stored?: SqlValue[];
}

/** SQLite takes no more values with one statement. */
const MAX_PARAMETERS = 32_766;

let generatedIds = 0;

/** Reads and changes rows, in one transaction that begins with the first change. */
export class Writer extends Rows {
  readonly changes: Change[] = [];
  private hasBegun = false;

  constructor(
    read: RunStatement,
    private readonly run: RunStatement,
  ) {
    super(read);
  }

  async create<C extends Columns>(table: Table<C>, fill: Fill<Entity<C>>) {
    const stored = newRow(table, fill);
    await this.insert(table, [stored]);
    return table.entityOf(stored);
  }

  async createAll<C extends Columns>(table: Table<C>, fills: Fill<Entity<C>>[]) {
    const rows = fills.map((fill) => newRow(table, fill));
    const rowsAtOnce = Math.floor(MAX_PARAMETERS / table.columnNames.length);
    for (let first = 0; first < rows.length; first += rowsAtOnce) {
      await this.insert(table, rows.slice(first, first + rowsAtOnce));
    }
  }

  /** Fails when there is no such row. The row keeps its id, whatever is filled in. */
  async update<C extends Columns>(table: Table<C>, id: string, fill: Fill<Entity<C>>) {
    const before = await this.findStored(table, id);
    const entity = table.entityOf(before);
    fill(entity);
    const stored = table.storedOf({ ...entity, id });

    const isChanged = (_: unknown, column: number) => stored[column] !== before[column];
    const columns = table.columnNames.filter(isChanged).map((name) => `${name} = ?`);
    if (columns.length > 0) {
      const values = [...stored.filter(isChanged), id];
      await this.change(`UPDATE "${table.name}" SET ${columns} WHERE "id" = ?`, values);
    }
    this.changes.push({ table, id, stored });
    return table.entityOf(stored);
  }

  /** Updates the one row of which this is true, or else creates a row. */
  async upsert<C extends Columns>(table: Table<C>, where: Where<C>, fill: Fill<Entity<C>>) {
    const [found, ...others] = await this.fetch(table, where);
    return found && others.length === 0
      ? this.update(table, found.id, fill)
      : this.create(table, fill);
  }

  async destroy<C extends Columns>(table: Table<C>, where?: Where<C>) {
    const ids = (await this.select(['"id"'], table, where)).flat();
    if (ids.length === 0) return;
    const [condition, parameters] = conditionOf(table, where);
    await this.change(`DELETE FROM "${table.name}" ${condition}`, parameters);
    for (const id of ids) this.changes.push({ table, id });
  }

  /** Fails when there is no such row. */
  async destroyOne<C extends Columns>(table: Table<C>, id: string) {
    await this.findStored(table, id);
    await this.destroy(table, { id });
  }

  async end(how: 'COMMIT' | 'ROLLBACK') {
    if (this.hasBegun) await this.run(how);
  }

  private async insert(table: Table, rows: SqlValue[][]) {
    const places = rows.map((row) => `(${row.map(() => '?')})`);
    await this.change(`INSERT INTO "${table.name}" VALUES ${places}`, rows.flat());
    for (const stored of rows) this.changes.push({ table, id: stored[0], stored });
  }

  private async change(sql: string, parameters: SqlValue[]) {
    if (!this.hasBegun) {
      await this.run('BEGIN');
      this.hasBegun = true;
    }
    await this.run(sql, parameters);
  }
}

function newRow<C extends Columns>(table: Table<C>, fill: Fill<Entity<C>>) {
  const entity = table.entityOf();
  generatedIds += 1;
  entity.id = `generated-${generatedIds}`;
  fill(entity);
  return table.storedOf(entity);
}
