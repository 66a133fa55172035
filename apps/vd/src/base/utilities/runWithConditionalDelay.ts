export const runWithConditionalDelay = (run: () => void, milliseconds?: number) => {
  setTimeout(run, milliseconds || 100);
};
