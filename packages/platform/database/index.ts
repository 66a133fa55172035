export { openDatabase } from './openDatabase';
export type { RunStatement, SqlValue } from './RunStatement';
