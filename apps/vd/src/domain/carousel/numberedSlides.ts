import type { Slide } from './Carousel';

/** Slides whose texts are numbered, each with a picture. The last one ends the carousel. */
export const numberedSlides = (
  prefix: string,
  pictures: readonly Slide['foreground'][],
  [cta, lastCta] = ['common.skip', 'common.done'],
): Slide[] =>
  pictures.map((foreground, index) => ({
    id: String(index + 1),
    foreground,
    title: `${prefix}title_${index + 1}`,
    description: `${prefix}description_${index + 1}`,
    cta: index === pictures.length - 1 ? lastCta : cta,
  }));
