export type SqlValue = string | number | Uint8Array | null;

/** Runs one SQL statement and gives its rows, each a list of values in column order. */
export type RunStatement = (sql: string, parameters?: SqlValue[]) => Promise<SqlValue[][]>;
