import { SheetProvider } from '@core/sheets';
import { texts as english } from '@vd/app/texts/en';
import { texts as thai } from '@vd/app/texts/th';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import { localeContext } from '@vd/base/locale/localeContext';
import { writeDatesIn } from '@vd/base/locale/writeDatesIn';
import { DarkTheme } from '@vd/base/theme/DarkTheme';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { ThemeContext } from '@vd/base/theme/ThemeProvider';
import type { PropsWithChildren } from 'react';

const languages = {
  en: { locale: 'en', formatMessage: createFormatMessage(english) },
  th: { locale: 'th', formatMessage: createFormatMessage(thai) },
} as const;

interface ShellProviderProps extends PropsWithChildren {
  isDark: boolean;
  locale: keyof typeof languages;
}

/** What the main shell's kit draws with. */
export function ShellProvider({ isDark, locale, children }: ShellProviderProps) {
  writeDatesIn(locale);
  return (
    <localeContext.Provider value={languages[locale]}>
      <ThemeContext value={isDark ? DarkTheme : DefaultTheme}>
        <SheetProvider>{children}</SheetProvider>
      </ThemeContext>
    </localeContext.Provider>
  );
}
