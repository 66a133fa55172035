import { network } from '@platform/network';
import { NO_INTERNET_ERROR, RequestRetryType } from '@vd/base/constants/requests';
import { host } from '@vd/base/host';
import { RequestCancelled } from './failures';
import { refreshAuth } from './refreshAuth';

export interface Retry {
  id: string;
  /** Makes the whole call again. */
  request: () => void;
  type: RequestRetryType;
}

export interface Conditions {
  /** The login service's calls bring credentials of their own. */
  isAuth?: boolean;
  /** What the offline snackbar repeats when there is no network. */
  retry?: Retry;
  /** Aborting it ends the call. */
  cancelToken?: AbortController;
}

const running = new Set<() => void>();

/** Ends every running request, as when the agent logs out. */
export function cancelRequests() {
  for (const cancel of running) cancel();
}

/** What all requests have in common, whatever carries them. */
export async function request<Reply>(
  { isAuth, retry, cancelToken = new AbortController() }: Conditions,
  send: (signal: AbortSignal, renewedToken?: string) => Promise<Reply>,
) {
  const { signal } = cancelToken;
  const cancel = () => cancelToken.abort();
  running.add(cancel);
  try {
    await requireNetwork(retry);
    const reply = await (isAuth ? send(signal) : refreshAuth((token) => send(signal, token)));
    if (!signal.aborted) {
      if (retry) forget(retry);
      return reply;
    }
  } catch (failure) {
    if (!signal.aborted) throw failure;
  } finally {
    running.delete(cancel);
  }
  throw new RequestCancelled();
}

async function requireNetwork(retry?: Retry) {
  const { isConnected } = await network.state();
  if (isConnected !== false) return;
  const { netinfo } = host.requests;
  if (retry) netinfo.pendingRetries.set(retry.id, retry.request);
  if (retry?.type === RequestRetryType.Snackbar) netinfo.showSnackbar();
  throw NO_INTERNET_ERROR;
}

/** What has succeeded meanwhile is not to be repeated. */
function forget({ id }: Retry) {
  const { netinfo } = host.requests;
  if (netinfo.pendingRetries.has(id)) netinfo.hideSnackbar(id);
}
