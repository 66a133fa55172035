/** What services say of a request that they refuse. */
interface Refusal {
  error?: { name?: string; message?: string };
  status?: number;
  statusCode?: number;
  statusDescription?: string;
  message?: string;
  errors?: unknown[];
}

/**
 * A request without the reply that it was sent for; `response` is missing when no answer came. It
 * keeps nothing of the request, whose headers and body may hold secrets.
 */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly response?: { status: number; data: unknown },
    /** The request was turned away for its token; the rest says why there is no new one. */
    readonly isRefused = false,
  ) {
    super(message);
  }
}

/** A request that its caller, or a logout, has ended. Nobody logs it. */
export class RequestCancelled extends Error {
  constructor() {
    super('canceled');
  }
}

export const statusOf = (failure: unknown) =>
  failure instanceof RequestFailure ? failure.response?.status : undefined;

/** What the service said; empty when it said nothing. */
export const refusalOf = (failure: unknown): Refusal =>
  Object(failure instanceof RequestFailure ? failure.response?.data : undefined);
