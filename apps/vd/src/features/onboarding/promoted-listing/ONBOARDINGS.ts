import type { Carousel } from '../carousel/Carousel';
import { numberedSlides } from '../carousel/numberedSlides';
import { picture } from '../pictures/picture';
import { budget, chart, listings } from '../pictures/screens';

export const ONBOARDINGS: Carousel = {
  sg: {
    en: numberedSlides('promote_listing.onboarding.', [
      picture(listings(1), 'flash', 'heart'),
      picture(budget, 'plus', 'check'),
      picture(chart, 'up', 'search'),
    ]),
  },
};
