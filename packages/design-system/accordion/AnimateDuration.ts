/** How long an accordion takes to open and to close, in milliseconds. */
export const AnimateDuration = { Enter: 250, Exit: 200 } as const;
