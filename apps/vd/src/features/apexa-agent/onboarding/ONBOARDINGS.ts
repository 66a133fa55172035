import type { Carousel, Slide } from '@vd/domain/carousel/Carousel';
import { numberedSlides } from '@vd/domain/carousel/numberedSlides';
import { picture } from '@vd/domain/carousel/pictures/picture';
import { calendar, chart, listings, map, portrait } from '@vd/domain/carousel/pictures/screens';

const intro: Slide = {
  id: '1',
  isIntroPage: true,
  foreground: picture(portrait, 'star', 'check'),
  title: 'apexa_agent.onboarding.title_1',
  leftCta: 'apexa_agent.onboarding.left_cta_1',
  rightCta: 'apexa_agent.onboarding.right_cta_1',
};

const slides = numberedSlides('apexa_agent.onboarding.', [
  undefined,
  picture(portrait, 'heart', 'up'),
  picture(map, 'search', 'plus'),
  picture(calendar, 'check', 'star'),
  picture(listings(0), 'up', 'heart'),
  picture(chart, 'up', 'search'),
]);

const all = [intro, ...slides.slice(1)];

export const ONBOARDINGS: Carousel = { sg: { en: all }, my: { en: all } };
