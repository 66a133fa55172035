import { fileName } from './fileName';

/** A browser's address for a file says nothing of it; the name stands behind "#". */
export const named = (address: string, name: string) =>
  `${address}#${encodeURIComponent(fileName(name))}`;
