/** A rectangle in the window. */
export type Measure = { x: number; y: number; width: number; height: number };
