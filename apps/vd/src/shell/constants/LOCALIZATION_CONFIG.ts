import {
  englishForMalaysia,
  englishForSingapore,
  englishForThailand,
  thai,
} from '@vd/shell/texts/loaders';
import type { TextLoader } from '@vd/shell/texts/Texts';
import { ofMarket, type SupportedLocale } from './markets';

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
