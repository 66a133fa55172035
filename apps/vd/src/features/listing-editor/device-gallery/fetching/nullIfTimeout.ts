/** What a promise brings in time; nothing when it takes longer, and then nobody waits for it. */
export function nullIfTimeout<Value>(promise: Promise<Value>, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<null>((resolve) => {
    timer = setTimeout(() => resolve(null), milliseconds);
  });
  return Promise.race([promise, timeout]).finally(() => clearTimeout(timer));
}
