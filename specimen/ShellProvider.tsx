import { SheetProvider } from '@vd/kit/bottom-modal';
import { localeContext } from '@vd/shell/locale';
import { createFormatMessage } from '@vd/shell/locale/createFormatMessage';
import { texts } from '@vd/shell/texts/en';
import { DarkTheme, DefaultTheme, ThemeContext } from '@vd/shell/theme';
import type { PropsWithChildren } from 'react';

const english = { locale: 'en', formatMessage: createFormatMessage(texts) } as const;

/** What the main shell's kit draws with. */
export const ShellProvider = ({ isDark, children }: PropsWithChildren<{ isDark: boolean }>) => (
  <localeContext.Provider value={english}>
    <ThemeContext value={isDark ? DarkTheme : DefaultTheme}>
      <SheetProvider>{children}</SheetProvider>
    </ThemeContext>
  </localeContext.Provider>
);
