import { ofMarket, type SupportedLocale } from '@vd/base/constants/markets';
import type { TextLoader } from '@vd/base/texts/Texts';
import { englishForMalaysia, englishForSingapore, englishForThailand, thai } from './loaders';

interface Localization extends Partial<Record<SupportedLocale, TextLoader>> {
  /** The locale of a fresh installation. */
  default: SupportedLocale;
  supported: readonly SupportedLocale[];
}

export const LOCALIZATION_CONFIG = ofMarket<Localization>({
  sg: { default: 'en', supported: ['en'], en: englishForSingapore },
  my: { default: 'en', supported: ['en'], en: englishForMalaysia },
  th: { default: 'th', supported: ['en', 'th'], en: englishForThailand, th: thai },
});
