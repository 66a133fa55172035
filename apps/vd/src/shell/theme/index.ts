export { Colors } from './Colors';
export type { Theme } from './createTheme';
export { Platform } from './Platform';
export { ThemeContext, ThemeProvider, useTheme } from './ThemeProvider';
export { DarkTheme, DefaultTheme } from './themes';
