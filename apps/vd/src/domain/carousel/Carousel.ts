import { Config } from '@core/env';
import type { Country, SupportedLocale } from '@vd/base/constants/markets';
import { useStore } from '@vd/domain/useStore';
import type { illustration } from '@vd/kit/artwork/pictures/illustration';

/** A page of a carousel. All texts are keys. */
export interface Slide {
  id: string;
  foreground?: ReturnType<typeof illustration>;
  /** A colour of the theme, behind the whole page. */
  bgOnboarding?: 'negativeMuted' | 'infoMuted' | 'warningMuted' | 'positiveMuted';
  title?: string;
  description?: string;
  cta?: string;
  /** Comes before the others, with two buttons of its own. */
  isIntroPage?: boolean;
  leftCta?: string;
  rightCta?: string;
}

/** The slides by market and language. Where there are none, the carousel stays away. */
export type Carousel = Partial<Record<Country, Partial<Record<SupportedLocale, Slide[]>>>>;

/** Its caller observes the store. */
export function useSlides(carousel: Carousel) {
  const { locale } = useStore().appState;
  return carousel[Config.COUNTRY]?.[locale] ?? [];
}
