import promoModules from '@vd/kit/artwork/packed/promoModules.svg';
import promoPackages from '@vd/kit/artwork/packed/promoPackages.svg';

export const PROMO_MODULES = [
  { id: 1, image: promoModules, title: 'Know your market better than anyone else' },
  { id: 2, image: promoPackages, title: 'Pick a package, or just the modules you need' },
];

export type PromoSlide = (typeof PROMO_MODULES)[number];
