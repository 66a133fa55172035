import { withoutNulls } from '@core/http/withoutNulls';
import { encodeText } from '@platform/links/encodeText';
import { whileMoving } from '@platform/uploads/whileMoving';
import { RequestFailure } from './failures';

export interface Call {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  url: string;
  /** The query. */
  params?: object;
  /** The body: JSON, unless the content type says that it is a form. */
  data?: object;
  headers?: Record<string, string | undefined>;
  /** Without `encode`, the values of the query go out as they are. */
  qs?: { encode?: boolean };
  /** Statuses that are no failure, besides 2xx. */
  validateStatuses?: ReadonlySet<number>;
  /** For a reply in which null says something else than a missing field; others come without nulls. */
  keepsNulls?: boolean;
  signal: AbortSignal;
}

const timeout = 30_000;

/** Sends one request. The library comes with the first: the login screen opens without it. */
export async function transmit({ qs, validateStatuses, keepsNulls, ...call }: Call) {
  const { default: axios } = await import('axios');
  try {
    const request = {
      ...call,
      paramsSerializer: {
        indexes: null,
        encode: qs?.encode === false ? String : (value: unknown) => encodeText(`${value}`),
      },
      validateStatus: (status: number) =>
        (status >= 200 && status < 300) || !!validateStatuses?.has(status),
    };
    // Forms carry photos, which may take their time.
    const { status, data, headers } = await (call.data instanceof FormData
      ? whileMoving(
          (signal, onUploadProgress) =>
            axios.request<unknown>({ ...request, signal, onUploadProgress }),
          call.signal,
        )
      : axios.request<unknown>({ ...request, timeout }));
    return { status, data: keepsNulls ? data : withoutNulls(data), header: headers };
  } catch (error) {
    if (!axios.isAxiosError(error)) throw error;
    const { message, response } = error;
    throw new RequestFailure(
      message,
      response && { status: response.status, data: withoutNulls(response.data) },
    );
  }
}
