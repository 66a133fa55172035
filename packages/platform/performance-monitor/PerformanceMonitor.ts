interface StartupTiming {
  startTime?: number | null;
  initializeRuntimeStart?: number | null;
  executeJavaScriptBundleEntryPointStart?: number | null;
}

const starts = new Map<string, number>();

/** Named time spans, in milliseconds. */
export const PerformanceMonitor = {
  async startTrace(name: string) {
    starts.set(name, performance.now());
  },

  /** Nothing when no such trace runs. */
  async stopTrace(name: string) {
    const start = starts.get(name);
    starts.delete(name);
    return start === undefined ? undefined : Math.round(performance.now() - start);
  },

  /**
   * How long the phone took until the app's script ran: from the launch of the app, or from the
   * start of the script engine alone. Nothing where the platform does not say.
   */
  async nativeAppTrace(isFromLaunch: boolean) {
    const { rnStartupTiming: timing } = performance as { rnStartupTiming?: StartupTiming };
    const start = (isFromLaunch && timing?.startTime) || timing?.initializeRuntimeStart;
    const end = timing?.executeJavaScriptBundleEntryPointStart;
    return start && end ? Math.round(end - start) : undefined;
  },
};
