import type { Carousel } from '../carousel/Carousel';
import { numberedSlides } from '../carousel/numberedSlides';
import { picture } from '../pictures/picture';
import { budget, map, offer } from '../pictures/screens';

export const ONBOARDINGS: Carousel = {
  my: {
    en: numberedSlides(
      'price-revision.onboarding.',
      [
        picture(budget, 'star', 'flash'),
        picture(map, 'up', 'search'),
        picture(offer, 'check', 'heart'),
      ],
      ['common.skip', 'common.get_started'],
    ),
  },
};
