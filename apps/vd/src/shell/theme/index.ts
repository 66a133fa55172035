export { Colors } from './Colors';
export type { Theme } from './createTheme';
export { DarkTheme } from './DarkTheme';
export { DefaultTheme } from './DefaultTheme';
export { Platform } from './Platform';
export { ThemeContext, ThemeProvider, useTheme } from './ThemeProvider';
