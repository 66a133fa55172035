import { createContext, memo, type ReactNode, useContext, useMemo } from 'react';
import { type Changes, merged } from './merged';
import { Tessel } from './Tessel';
import { ThemeVariant } from './ThemeVariant';
import { DefaultOption, type Theme } from './themes';

const TesselContext = createContext(Tessel.create());

/** The theme around a component; outside any provider the base theme. */
export const useTessel = () => useContext(TesselContext);

/** What a brand changes in a complete theme. */
export type BrandTheme = Changes<Theme>;

type ProviderProps = { children?: ReactNode; variant?: ThemeVariant };

function ThemeProvider({
  theme,
  variant = ThemeVariant.Light,
  children,
}: ProviderProps & typeof DefaultOption) {
  // One object per theme, so that what components derive from it outlives a render.
  const tessel = useMemo(() => {
    const themes: Partial<Record<string, Theme>> = {
      [ThemeVariant.Dark]: theme.dark,
      [ThemeVariant.HighContrast]: theme.highContrast,
    };
    return new Tessel(themes[variant] ?? theme.light, variant);
  }, [theme, variant]);

  return <TesselContext value={tessel}>{children}</TesselContext>;
}

/** A provider for a brand: the three complete themes with the brand's changes. */
export function createProvider(option: Changes<typeof DefaultOption> = {}) {
  const { theme } = merged(DefaultOption, option);
  const provider = memo((props: ProviderProps) => <ThemeProvider theme={theme} {...props} />);
  provider.displayName = 'TesselProvider';
  return provider;
}
