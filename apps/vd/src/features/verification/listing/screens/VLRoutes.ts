/** The screens of the flow. */
export type VLRoutes = { Introduction: undefined; Verification: undefined; Detail: undefined };
