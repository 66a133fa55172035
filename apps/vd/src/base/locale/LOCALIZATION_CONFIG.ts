import { defaultLocale, ofMarket, type SupportedLocale } from '@vd/base/constants/markets';
import { host } from '@vd/base/host';
import type { TextLoader } from '@vd/base/texts/Texts';

interface Localization extends Partial<Record<SupportedLocale, TextLoader>> {
  /** The locale of a fresh installation. */
  default: SupportedLocale;
  supported: readonly SupportedLocale[];
}

const en = () => host.texts('en');
const th = () => host.texts('th');

/** The languages of this build's market. Each gives always the same table of texts. */
export const LOCALIZATION_CONFIG: Localization = {
  default: defaultLocale,
  ...ofMarket({
    sg: { supported: ['en'], en },
    my: { supported: ['en'], en },
    th: { supported: ['en', 'th'], en, th },
  } as const),
};
