export const pressFeedback = {
  opacity: 1,
  ripple: { color: 'rgba(128, 128, 128, 0.3)', foreground: true },
};
