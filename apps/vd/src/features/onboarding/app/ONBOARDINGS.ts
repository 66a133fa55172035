import type { Carousel, Slide } from '@vd/domain/carousel/Carousel';
import { numberedSlides } from '@vd/domain/carousel/numberedSlides';
import { picture } from '@vd/domain/carousel/pictures/picture';
import { chart, chat, listings, photo, portals } from '@vd/domain/carousel/pictures/screens';

/** Of one movement from slide to slide, in milliseconds. */
export const DURATION = 250;

const backgrounds = ['negativeMuted', 'infoMuted', 'warningMuted', 'positiveMuted'] as const;
const disc = 'rgba(255, 255, 255, 0.6)';

const inHand = picture(listings(0), 'plus', 'check', disc);
const leads = picture(chat, 'bell', 'heart', disc);

const slides = (prefix: string, pictures: Slide['foreground'][]) =>
  numberedSlides(prefix, pictures, ['common.next', 'common.get_started']).map((slide, index) => ({
    ...slide,
    bgOnboarding: backgrounds[index],
  }));

const thai = slides('onboarding.', [inHand, leads, picture(chart, 'up', 'star', disc)]);

/** What a new installation says of itself. */
export const ONBOARDINGS: Carousel = {
  sg: { en: [] },
  th: { th: thai, en: thai },
  my: {
    en: slides('onboarding.my.', [
      inHand,
      leads,
      picture(photo, 'search', 'up', disc),
      picture(portals, 'check', 'plus', disc),
    ]),
  },
};
