import type { Carousel } from '@vd/features/onboarding/carousel/Carousel';
import { picture } from '@vd/features/onboarding/pictures/picture';
import { chat, offer, portrait } from '@vd/features/onboarding/pictures/screens';

const slides = [
  picture(portrait, 'star', 'heart'),
  picture(chat, 'search', 'star'),
  picture(offer, 'flash', 'check'),
].map((foreground, index) => ({
  id: `${index + 1}`,
  foreground,
  title: `agent_rating_review.onboarding.title_${index + 1}`,
  description: `agent_rating_review.onboarding.desc_${index + 1}`,
  cta: index === 2 ? 'common.done' : 'common.skip',
}));

export const ONBOARDINGS: Carousel = {
  sg: { en: slides },
  my: { en: slides },
  th: { th: slides, en: slides },
};
