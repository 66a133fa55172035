import { authUrl, bffUrl } from '@vd/base/endpoints/urls';
import { host } from '@vd/base/host';
import { addressOf } from './addressOf';
import { RequestCancelled } from './failures';
import { type Conditions, request } from './request';
import { type Call, transmit } from './transmit';

interface Payload {
  /** The query of `get` and `del`, the body of the others. */
  data?: object;
}

export interface RequestConfig
  extends Conditions,
    Pick<Call, 'headers' | 'qs' | 'validateStatuses' | 'keepsNulls'> {
  /** Gives a `WholeReply` instead of the body alone. */
  includeHttpResponse?: boolean;
  /** The token is sent either way. */
  ignoreAuth?: boolean;
}

export interface WholeReply<Body> {
  status: number;
  data: Body;
  /** By lower-case name. */
  header: Record<string, string | undefined>;
}

async function send<Reply>(
  call: Omit<Call, 'signal'>,
  { headers, qs, validateStatuses, keepsNulls, includeHttpResponse, ...conditions }: RequestConfig,
) {
  const reply = await request(conditions, (signal, renewedToken) => {
    const token = conditions.isAuth ? undefined : host.requests.auth.data?.accessToken;
    return transmit({
      ...call,
      qs,
      validateStatuses,
      keepsNulls,
      signal,
      // The later header counts, in any letter case.
      headers: {
        ...(token && { Authorization: `Bearer ${token}` }),
        ...headers,
        ...(renewedToken && { Authorization: `Bearer ${renewedToken}` }),
      },
    });
  });
  return (includeHttpResponse ? reply : reply.data) as Reply;
}

const sender =
  (method: Call['method']) =>
  <Reply = unknown>(
    path: string,
    { data }: Payload = {},
    config: RequestConfig = {},
    baseUrl = (config.isAuth ? authUrl : bffUrl)(host.preferences.locale),
    version = 'v1',
  ) => {
    const isQuery = method === 'GET' || method === 'DELETE';
    const url = addressOf(baseUrl, version, path);
    return send<Reply>({ method, url, ...(isQuery ? { params: data } : { data }) }, config);
  };

interface GraphqlRequest {
  data: { query: string; variables?: object };
  headers?: Record<string, string>;
}

/** The way to every service of the shell. */
export const NetworkService = {
  get: sender('GET'),
  post: sender('POST'),
  put: sender('PUT'),
  patch: sender('PATCH'),
  del: sender('DELETE'),

  /** `hasOwnToken` says that the address carries a token, so that none is added. */
  graphqlService: <Reply = unknown>(
    url: string,
    { data, headers }: GraphqlRequest,
    hasOwnToken = false,
  ) => send<Reply>({ method: 'POST', url, data }, { headers, isAuth: hasOwnToken }),

  isCancel: (failure: unknown) => failure instanceof RequestCancelled,
};
