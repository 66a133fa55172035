import { RequestFailure } from './failures';

export interface GraphqlReply<Data> {
  data?: Data;
  errors?: { message?: string }[];
}

/** A query is refused with the status of success, so the reply of a service has to be looked at. */
export function dataOf<Data extends object>(reply: GraphqlReply<Data>) {
  const { data, errors } = reply;
  if (data && Object.keys(data).length > 0) return data;
  const message = errors?.[0]?.message ?? 'The service gave no data';
  throw new RequestFailure(message, { status: 200, data: reply });
}
