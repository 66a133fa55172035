import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import { useMemo } from 'react';
import { useStore } from './useStore';

/** `fetchAxData` brings the credits up to date after a paid action. */
export function useAxUtils() {
  const { balanceCredit } = useStore();
  return useMemo(
    () => ({
      fetchAxData() {
        if (Config.COUNTRY !== Countries.Th) balanceCredit.fetchCreditInfo();
      },
    }),
    [balanceCredit],
  );
}
