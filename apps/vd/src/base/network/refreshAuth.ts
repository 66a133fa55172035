import { host } from '@vd/base/host';
import { RequestCancelled, RequestFailure, statusOf } from './failures';

/**
 * Sends a request in the agent's name. One whose token is refused waits for the next token and goes
 * out once more, so that its caller never learns of it.
 */
export async function refreshAuth<Reply>(send: (renewedToken?: string) => Promise<Reply>) {
  const { auth } = host.requests;
  const sentToken = auth.data?.accessToken;
  try {
    return await send();
  } catch (failure) {
    if (statusOf(failure) !== 401 || !auth.data) throw failure;
    const isRenewed = auth.data.accessToken !== sentToken;
    return send(isRenewed ? auth.data.accessToken : await nextToken());
  }
}

const nextToken = () =>
  new Promise<string>((resolve, reject) => {
    const { auth } = host.requests;
    auth.onRefreshTokenRequestsQueue.push((accessToken, failure) => {
      if (accessToken) resolve(accessToken);
      else if (!(failure instanceof RequestFailure)) reject(failure ?? new RequestCancelled());
      else reject(new RequestFailure(failure.message, failure.response, true));
    });
    // Last, because it may end in a logout at once.
    auth.isAccessTokenExpired = true;
  });
