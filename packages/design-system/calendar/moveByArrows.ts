/** On phones the system moves a keyboard's focus. */
export const moveByArrows = (_columns: number) => ({});
