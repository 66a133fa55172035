import type { Code } from './subjects';

/** An answer that was taken back is not checked before the agent goes on. */
export const isFilled = (value: Code) => Boolean(value?.trim());
