export const ThemeVariant = {
  Light: 'Light',
  Dark: 'Dark',
  HighContrast: 'HighContrast',
} as const;

export type ThemeVariant = keyof typeof ThemeVariant;
