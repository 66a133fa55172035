import { crashReporter } from '@vd/shell/logging';

export const report = (operation: string, error: unknown, extras?: Record<string, unknown>) =>
  crashReporter.captureException(error, {
    tags: { component: 'useBrazeInitializer', feature: 'notification_center', operation },
    extras,
  });

/** Runs a call of the messaging service. Nobody waits for more than its end. */
export async function attempt(
  operation: string,
  run: () => Promise<void>,
  extras?: Record<string, unknown>,
) {
  try {
    await run();
  } catch (error) {
    report(operation, error, extras);
  }
}
