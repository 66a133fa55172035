import { openDatabaseAsync } from 'expo-sqlite';
import type { RunStatement, SqlValue } from './RunStatement';

/** Opens an empty SQLite database that lives in memory, as long as the app runs. */
export async function openDatabase(): Promise<RunStatement> {
  // A connection of its own: the library hands out an open database of the same name otherwise.
  const database = await openDatabaseAsync(':memory:', { useNewConnection: true });

  return async (sql, parameters = []) => {
    const statement = await database.prepareAsync(sql);
    try {
      const result = await statement.executeForRawResultAsync<Record<string, SqlValue>>(parameters);
      return await result.getAllAsync();
    } finally {
      await statement.finalizeAsync();
    }
  };
}
