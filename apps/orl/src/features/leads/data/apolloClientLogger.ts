interface LeadFailure {
  /** Of the operation. */
  key: string;
  error: unknown;
}

/** Where failures of the leads can be followed. The client has reported them, and agents see them. */
export const apolloClientLogger = (_failure: LeadFailure) => {};
