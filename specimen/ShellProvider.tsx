import '@vd/app/provideApp';
import { SheetProvider } from '@core/sheets';
import { englishForSingapore, thai } from '@vd/app/texts/loaders';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import { localeContext } from '@vd/base/locale/localeContext';
import { writeDatesIn } from '@vd/base/locale/writeDatesIn';
import { DarkTheme } from '@vd/base/theme/DarkTheme';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { ThemeContext } from '@vd/base/theme/ThemeProvider';
import { type PropsWithChildren, use, useMemo } from 'react';

const languages = { en: englishForSingapore, th: thai };

interface ShellProviderProps extends PropsWithChildren {
  isDark: boolean;
  locale: keyof typeof languages;
}

/** What the main shell's kit draws with. */
export function ShellProvider({ isDark, locale, children }: ShellProviderProps) {
  const loaded = languages[locale]();
  const texts = loaded instanceof Promise ? use(loaded) : loaded;
  const localization = useMemo(() => {
    writeDatesIn(locale);
    return { locale, formatMessage: createFormatMessage(texts) };
  }, [locale, texts]);
  return (
    <localeContext.Provider value={localization}>
      <ThemeContext value={isDark ? DarkTheme : DefaultTheme}>
        <SheetProvider>{children}</SheetProvider>
      </ThemeContext>
    </localeContext.Provider>
  );
}
