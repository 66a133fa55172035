const metrics: Record<string, number> = {};

/** The measures of this launch, by name. */
export const AppMetricsModule = {
  addMetric(name: string, value: number) {
    metrics[name] = value;
  },

  async getMetrics() {
    return { ...metrics };
  },
};
