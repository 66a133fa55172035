import { device } from '@platform/device';
import { remoteConfig } from '@platform/remote-config';
import { NOOP } from '@vd/shell/constants/defaults';
import { useForceUpdateScreen, useStore } from '@vd/shell/hooks';
import { useMemo } from 'react';
import { isNeedToUpdate } from './isNeedToUpdate';

const flag = (key: string) => () => remoteConfig.flag(key);

const switches = {
  getPromotedListingPerf: flag('pl_performance_view'),
  getListingRankFlag: flag('listing_rank'),
  getListingRankCTAFlag: flag('listing_rank_cta'),
  getAdProductsDiscountTicker: flag('ad_products_discount_ticker'),
  getSunsetAx180Flag: flag('sunset_ax_180'),
};

/** What the operator sets for all installed apps. */
export function useRemoteConfig() {
  const { appState } = useStore();
  const forceUpdate = useForceUpdateScreen();
  const { remoteConfigFetchInterval } = appState;

  return useMemo(
    () => ({
      ...switches,

      /** Never fails: without an answer the values of before stay in use. */
      async initialiseRemoteConfig() {
        await remoteConfig.setMinimumFetchInterval(remoteConfigFetchInterval).catch(NOOP);
        await remoteConfig.fetchAndActivate().catch(NOOP);
      },

      isForceUpdateNeeded() {
        const minimum = remoteConfig.text('app_version_v2').replaceAll('"', '');
        if (isNeedToUpdate(minimum, device.appVersion)) forceUpdate.show();
      },
    }),
    [remoteConfigFetchInterval, forceUpdate],
  );
}
