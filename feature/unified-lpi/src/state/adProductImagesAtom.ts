import { atom } from 'jotai';
import type { AdProductFlag } from '../constants';
import { promotedListing, zipponProZipponBoostRepost } from '../images';
import { isAdProductsMappingEnabledAtom } from './configAtoms';
import { chartDataAtom } from './uiAtoms';

const pictures: { image: number; flags: AdProductFlag[] }[] = [
  { image: zipponProZipponBoostRepost, flags: ['zippon', 'zipponPro', 'boost', 'repost'] },
  { image: promotedListing, flags: ['promoted'] },
];

/** One picture for each kind of ad product that ran on the last day of the graph. */
export const adProductImagesAtom = atom((get) => {
  const lastDay = get(chartDataAtom).lineChartData.at(-1);
  if (!get(isAdProductsMappingEnabledAtom) || !lastDay) return [];
  return pictures
    .filter(({ flags }) => flags.some((flag) => lastDay[flag]))
    .map(({ image }) => image);
});
