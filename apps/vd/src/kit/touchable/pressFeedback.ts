/** How what is pressed answers the finger. */
export const pressFeedback = { opacity: 0.6, ripple: undefined };
