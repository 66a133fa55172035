import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';

/** Whether to tell of the status sheet. In Thailand, listings are marked as sold instead. */
export const getIsAvailabilityStatusTipVisible = (wasShown: boolean) =>
  !wasShown && Config.COUNTRY !== Countries.Th;
