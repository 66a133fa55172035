import { ThemeType } from '@vd/base/constants/defaults';
import { host } from '@vd/base/host';
import { observer } from 'mobx-react-lite';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { DarkTheme } from './DarkTheme';
import { DefaultTheme } from './DefaultTheme';

export const ThemeContext = createContext(DefaultTheme);

/** Draws everything in it in the theme that the agent has chosen. */
export const ThemeProvider = observer(({ children }: PropsWithChildren) => {
  const isDefault = host.preferences.theme === ThemeType.Default;
  return <ThemeContext value={isDefault ? DefaultTheme : DarkTheme}>{children}</ThemeContext>;
});

export const useTheme = () => useContext(ThemeContext);
