import {
  HttpAuthenticationClient,
  type HttpRequest,
  type HttpResponse,
  OfflineFailure,
  OnBeforeError,
  OnInit,
} from '@core/http';
import { all, injects } from '@core/injection';
import { network } from '@platform/network';
import { whileMoving } from '@platform/uploads/whileMoving';

const defaultTimeout = 30_000;

/** Sends requests as they are, without the agent's authorization. */
export class HostHttpAuthenticationClient extends HttpAuthenticationClient {
  constructor(
    private readonly onInit: OnInit[],
    private readonly onBeforeError: OnBeforeError,
  ) {
    super();
  }

  async send(request: HttpRequest) {
    const { isConnected } = await network.state();
    if (isConnected === false) throw new OfflineFailure();
    for (const hook of this.onInit) hook.init(request);
    // The library's error carries the whole request, secrets included, and goes no further.
    const response = await transmit(request).catch((error: Error) => new Error(error.message));
    if (response instanceof Error || response.status < 200 || response.status > 299) {
      throw this.onBeforeError.beforeError(response);
    }
    return response;
  }
}
injects(HostHttpAuthenticationClient, [all(OnInit), OnBeforeError]);

/** The library comes with the first request: the login screen opens without it. */
async function transmit(request: HttpRequest): Promise<HttpResponse> {
  const { default: axios } = await import('axios');
  const { method, url, searchParams, headers, json, body, timeout = defaultTimeout } = request;
  const call = {
    method,
    url,
    params: searchParams,
    headers: json === undefined ? headers : { 'Content-Type': 'application/json', ...headers },
    data: json === undefined ? body : JSON.stringify(json),
    responseType: 'text' as const,
    transformResponse: (text?: string) => text ?? '',
    validateStatus: () => true,
  };
  // Forms carry photos and videos.
  const response = await (body instanceof FormData
    ? whileMoving((signal, onUploadProgress) =>
        axios.request<string>({ ...call, signal, onUploadProgress }),
      )
    : axios.request<string>({ ...call, timeout }));
  return {
    status: response.status,
    headers: { get: (name) => response.headers[name.toLowerCase()]?.toString() ?? null },
    text: response.data,
  };
}
