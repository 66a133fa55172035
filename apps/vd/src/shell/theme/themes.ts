import { createTheme } from './createTheme';
import { darkColors, lightColors } from './themeColors';

export const DefaultTheme = createTheme(lightColors);
export const DarkTheme = createTheme(darkColors);
