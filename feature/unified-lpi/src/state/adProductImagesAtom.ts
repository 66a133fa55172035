import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import type { AdProductFlag } from '../constants';
import { buildAdProductsByDate } from '../graph/buildAdProductsByDate';
import { promotedListing, zipponProZipponBoostRepost } from '../images';
import { isAdProductsMappingEnabledAtom, isLpiRealtimeEnabledAtom } from './configAtoms';
import { chargeRangeAtom, dateRangeAtom } from './periodAtoms';
import { overviewResultAtom, utilizedCreditResultAtom } from './resultAtoms';
import { chartDataAtom } from './uiAtoms';

const pictures: { image: number; flags: AdProductFlag[] }[] = [
  { image: zipponProZipponBoostRepost, flags: ['zippon', 'zipponPro', 'boost', 'repost'] },
  { image: promotedListing, flags: ['promoted'] },
];

/** The newest day that is known. The graph has none while its metric is zero. */
const newestDayAtom = atom((get) => {
  if (get(isLpiRealtimeEnabledAtom)) {
    const { records = [] } = succeededOr(get(utilizedCreditResultAtom), null) ?? {};
    return buildAdProductsByDate(records)[get(chargeRangeAtom).endDate];
  }
  const overview = succeededOr(get(overviewResultAtom), null);
  // While another period loads, the graph still has the last one.
  if (!overview) return get(chartDataAtom).lineChartData.at(-1);
  const { endDate } = get(dateRangeAtom);
  return overview.trendData?.find(({ date }) => date === endDate);
});

/** One picture for each kind of ad product that ran on the newest day. */
export const adProductImagesAtom = atom((get) => {
  const day = get(isAdProductsMappingEnabledAtom) && get(newestDayAtom);
  if (!day) return [];
  return pictures.filter(({ flags }) => flags.some((flag) => day[flag])).map(({ image }) => image);
});
