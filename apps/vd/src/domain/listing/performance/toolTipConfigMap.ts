import { Countries } from '@vd/base/constants/markets';

/** The keys of two texts. */
export interface TourStep {
  title: string;
  actionText: string;
}

const steps = (count: number): TourStep[] =>
  Array.from({ length: count }, (_, index) => ({
    title: `lpi.tooltip.desc.${index}`,
    actionText: index + 1 < count ? 'common.next' : 'price_insights.got_it',
  }));

/** How each market is shown around the screen. The last step in Singapore is the price. */
export const toolTipConfigMap = {
  [Countries.Sg]: steps(4),
  [Countries.My]: steps(3),
  [Countries.Th]: steps(3),
};
