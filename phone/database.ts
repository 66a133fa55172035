import initSqlJs, { type Database, type SqlValue, type Statement } from 'sql.js';

/** A real SQLite, in memory, behind the phones' library. */
class NativeDatabase {
  private database?: Database;

  initAsync = async () => {
    const { Database } = await initSqlJs();
    this.database = new Database();
  };
  prepareAsync = async (statement: NativeStatement, sql: string) => {
    statement.prepared = this.database?.prepare(sql);
  };
}

class NativeStatement {
  prepared?: Statement;
  private others: SqlValue[][] = [];

  runAsync = async (_database: NativeDatabase, parameters: Record<number, SqlValue>) => {
    this.prepared?.bind(Object.values(parameters));
    const rows: SqlValue[][] = [];
    while (this.prepared?.step()) rows.push(this.prepared.get());
    const [firstRowValues = [], ...others] = rows;
    this.others = others;
    return { firstRowValues };
  };
  getAllAsync = async () => this.others;
  getColumnNamesAsync = async () => this.prepared?.getColumnNames();
  finalizeAsync = async () => this.prepared?.free();
}

export const database = { NativeDatabase, NativeStatement };
