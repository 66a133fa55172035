import { createTheme } from './createTheme';
import { darkColors } from './themeColors';

/** In a module of its own, which is evaluated for those who choose it. */
export const DarkTheme = createTheme(darkColors);
