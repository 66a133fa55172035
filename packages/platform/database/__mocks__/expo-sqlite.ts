import initSqlJs from 'sql.js';
import type { SqlValue } from '../RunStatement';

/** In tests a real SQLite without a phone stands behind the phones' library. */
export async function openDatabaseAsync() {
  const { Database } = await initSqlJs();
  const database = new Database();

  return {
    async prepareAsync(sql: string) {
      const statement = database.prepare(sql);
      return {
        async executeForRawResultAsync(parameters: SqlValue[]) {
          statement.bind(parameters);
          const rows: SqlValue[][] = [];
          while (statement.step()) rows.push(statement.get());
          return { getAllAsync: async () => rows };
        },
        async finalizeAsync() {
          statement.free();
        },
      };
    },
  };
}
