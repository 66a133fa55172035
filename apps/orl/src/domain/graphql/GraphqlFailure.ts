export interface GraphqlError {
  message: string;
  path?: (string | number)[];
  statusCode?: number;
  /** Codes of the service, as in "EXPIRY_CUSTOMER". */
  errors?: string[];
}

export interface NetworkError {
  message: string;
  /** Absent when no answer came. */
  statusCode?: number;
}

/** An operation was refused, or never answered. */
export class GraphqlFailure extends Error {
  override name = 'GraphqlFailure';

  constructor(
    readonly graphQLErrors: GraphqlError[],
    readonly networkError?: NetworkError,
  ) {
    super(networkError?.message ?? graphQLErrors.map(({ message }) => message).join('\n'));
  }
}
