import wasm from 'sql.js/dist/sql-wasm-browser.wasm';
import type { RunStatement } from './RunStatement';

/**
 * Opens an empty SQLite database that lives in memory, as long as the page is open.
 *
 * The phones' library keeps its files in the browser's private file system, also for a database in
 * memory. That fails in a second tab and on every page that is not served over https.
 */
export async function openDatabase(): Promise<RunStatement> {
  const { default: initSqlJs } = await import('sql.js');
  // Not by the library: when the network goes meanwhile, it also throws where nobody can catch it.
  const wasmBinary = await (await fetch(wasm)).arrayBuffer();
  const { Database } = await initSqlJs({ wasmBinary });
  const database = new Database();

  return async (sql, parameters = []) => database.exec(sql, parameters)[0]?.values ?? [];
}
