import type { Carousel } from '../carousel/Carousel';
import { numberedSlides } from '../carousel/numberedSlides';
import { picture } from '../pictures/picture';
import { calendar, chat, listings, photo } from '../pictures/screens';

const slides = numberedSlides('zippon.onboarding.', [
  picture(listings(0), 'flash', 'up'),
  picture(photo, 'star', 'heart'),
  picture(chat, 'bell', 'up'),
  picture(calendar, 'flash', 'check'),
]);

export const ONBOARDINGS: Carousel = {
  sg: { en: slides },
  my: { en: slides },
  th: { th: slides, en: slides },
};
