/** What a log may say of an error: a failed request holds headers, tokens and bodies besides. */
export const describeError = (error: unknown) => {
  if (typeof error !== 'object' || error === null) return error;
  const { name, message, code, response } = error as {
    name?: unknown;
    message?: unknown;
    code?: unknown;
    response?: { status?: unknown };
  };
  return { name, message, code, status: response?.status };
};
