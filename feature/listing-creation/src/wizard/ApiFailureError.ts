/** One of the services that the wizard begins with has failed. */
export class ApiFailureError extends Error {
  override readonly name = 'ApiFailureError';

  constructor(
    readonly apiName: string,
    override readonly cause: unknown,
  ) {
    super(`${apiName} failed`);
  }
}
