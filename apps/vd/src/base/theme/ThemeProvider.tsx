import { ThemeType } from '@vd/base/constants/defaults';
import { getPreferences } from '@vd/base/locale/preferences';
import { observer } from 'mobx-react-lite';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { DarkTheme } from './DarkTheme';
import { DefaultTheme } from './DefaultTheme';

export const ThemeContext = createContext(DefaultTheme);

/** Draws everything in it in the theme that the agent has chosen. */
export const ThemeProvider = observer(({ children }: PropsWithChildren) => {
  const isDefault = getPreferences().theme === ThemeType.Default;
  return <ThemeContext value={isDefault ? DefaultTheme : DarkTheme}>{children}</ThemeContext>;
});

export const useTheme = () => useContext(ThemeContext);
