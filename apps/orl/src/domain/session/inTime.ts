/** In milliseconds. No start waits longer for a service. */
export const startPatience = 3_000;

/** The answer of a service, or what the last launch knew if it does not come in time. */
export async function inTime<Answer>(answer: Promise<Answer>, remember: () => Promise<Answer>) {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const impatience = new Promise<Answer>((resolve) => {
    waiting = setTimeout(() => resolve(remember()), startPatience);
  });
  try {
    return await Promise.race([answer, impatience]);
  } finally {
    clearTimeout(waiting);
  }
}
