import type { SupportedLocale } from '@vd/base/constants/markets';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { createContext } from 'react';

interface Localization {
  locale: SupportedLocale;
  formatMessage: FormatMessage;
}

export const localeContext = createContext<Localization>({ locale: 'en', formatMessage: () => '' });
