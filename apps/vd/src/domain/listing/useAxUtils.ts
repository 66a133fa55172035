import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useStore } from '@vd/domain/useStore';
import { useMemo } from 'react';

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
