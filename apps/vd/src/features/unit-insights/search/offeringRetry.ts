import { NET_INFO } from '@vd/shell/constants/routes';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { NetworkService } from '@vd/shell/network';
import { isServiceOutage } from '@vd/shell/utilities/serviceOutage';
import { tryingAgain } from '../queries/recovery';

/** During an outage the agent is asked to try again. The second answer is waited for by nobody. */
export async function offeringRetry<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (failure) {
    if (!NetworkService.isCancel(failure) && isServiceOutage(failure)) {
      const onTryAgain = tryingAgain(() => offeringRetry(send));
      NavigationService.navigate(NET_INFO, { onTryAgain });
    }
    throw failure;
  }
}
