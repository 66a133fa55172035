export interface GraphqlRequest {
  query: string;
  variables: Record<string, unknown>;
}

export interface GraphqlReply<Data> {
  errors?: { message?: string }[] | null;
  data?: Data | null;
}

/** The data of a reply. One with errors fails, whatever else it holds. */
export function dataOf<Data>({ errors, data }: GraphqlReply<Data>) {
  const [error] = errors ?? [];
  if (error) throw new Error(`GraphQL error: ${error.message ?? 'unknown error'}`);
  return data;
}

export const missingData = (field: string) =>
  new Error(`GraphQL response missing expected data: ${field}`);
