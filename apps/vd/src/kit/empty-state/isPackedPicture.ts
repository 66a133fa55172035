/** A picture that comes with the app: a number on phones, a record in the browser. */
export type PackedPicture = number | { uri: string; width: number; height: number };

export const isPackedPicture = (source: unknown): source is PackedPicture =>
  typeof source === 'number' && source > 0;
