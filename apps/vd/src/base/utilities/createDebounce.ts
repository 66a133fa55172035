/**
 * Calls back with the last value once no further one has come for a while, in milliseconds. Values may
 * come at every frame, so the timer is not set anew for each.
 */
export function createDebounce<Value>(callback: (value: Value) => void, pause: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let last: { value: Value; time: number } | undefined;

  function check() {
    if (!last) return;
    const rest = last.time + pause - Date.now();
    timer = rest > 0 ? setTimeout(check, rest) : undefined;
    if (!timer) callback(last.value);
  }

  return {
    call(value: Value) {
      last = { value, time: Date.now() };
      timer ??= setTimeout(check, pause);
    },
    cancel() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}
