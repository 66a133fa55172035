import { SheetProvider } from '@core/sheets';
import { localeContext } from '@vd/shell/locale';
import { createFormatMessage } from '@vd/shell/locale/createFormatMessage';
import { writeDatesIn } from '@vd/shell/locale/writeDatesIn';
import { texts as english } from '@vd/shell/texts/en';
import { texts as thai } from '@vd/shell/texts/th';
import { DarkTheme, DefaultTheme, ThemeContext } from '@vd/shell/theme';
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
