import { Icons } from '@vd/shell/constants/Icons';
import { ofMarket } from '@vd/shell/constants/markets';

const picture = { 1: Icons.Listings, 2: Icons.Notification, 3: Icons.Insights, 4: Icons.Share };

const slides = (prefix: string, ids: readonly (keyof typeof picture)[]) =>
  ids.map((id) => ({
    id: String(id),
    icon: picture[id],
    title: `${prefix}title_${id}`,
    description: `${prefix}description_${id}`,
    cta: id === ids.length ? 'common.get_started' : 'common.next',
  }));

/** What a new installation says of itself, in both languages of a market. */
export const onboardingSlides = ofMarket({
  sg: [],
  my: slides('onboarding.my.', [1, 2, 3, 4]),
  th: slides('onboarding.', [1, 2, 3]),
});
