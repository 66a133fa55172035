/** Of a burst of calls only the last one runs, once there was none for the given milliseconds. */
export function debounce<Given extends unknown[]>(run: (...given: Given) => void, wait: number) {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(waiting);
  const call = (...given: Given) => {
    cancel();
    waiting = setTimeout(() => run(...given), wait);
  };
  return Object.assign(call, { cancel });
}
