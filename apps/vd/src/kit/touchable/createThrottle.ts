/** The time in which a second press is taken for a slip of the finger, in milliseconds. */
const PRESS_THROTTLE = 500;

/** Runs what it is given, and drops whatever else comes within the time that follows. */
export function createThrottle() {
  let lastRun = Number.NEGATIVE_INFINITY;
  return (run: () => void) => {
    const now = performance.now();
    if (now - lastRun < PRESS_THROTTLE) return;
    lastRun = now;
    run();
  };
}
