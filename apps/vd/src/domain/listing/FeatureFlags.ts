/** The switches of an agent by name; one that is missing is off. */
export type FeatureFlags = Readonly<Record<string, unknown>>;
