import { createTheme } from './createTheme';
import { lightColors } from './themeColors';

export const DefaultTheme = createTheme(lightColors);
