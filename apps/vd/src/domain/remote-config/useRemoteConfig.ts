import { device } from '@platform/device';
import { remoteConfig } from '@platform/remote-config';
import { NOOP } from '@vd/base/constants/defaults';
import { useForceUpdateScreen } from '@vd/base/overlays/overlays';
import { useStore } from '@vd/domain/useStore';
import { useMemo } from 'react';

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

/** An unknown part counts as 0; one that is no number as NaN, which differs from all and is below none. */
const partsOf = (version: string) => version.split('.').map((part) => parseInt(part || '0', 10));

/** Whether the installed version is below the minimum, as far as its own parts go. */
export function isNeedToUpdate(minimum: string, installed: string) {
  const minimumParts = partsOf(minimum);
  for (const [index, part] of partsOf(installed).entries()) {
    const least = minimumParts[index] ?? 0;
    if (part !== least) return part < least;
  }
  return false;
}
