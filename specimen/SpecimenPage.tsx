import { orlentaTheme } from '@tessel/orlenta-theme';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { createProvider, ThemeVariant } from '@tessel/theme';
import type { ComponentType } from 'react';
import { Linking, ScrollView, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ShellProvider } from './ShellProvider';

export type Family = {
  path: string;
  name: string;
  specimens: [title: string, Specimen: ComponentType][];
};

const BaseProvider = createProvider();
const OrlentaProvider = createProvider({ theme: { light: orlentaTheme } });

const themes = {
  base: { Provider: BaseProvider, variant: ThemeVariant.Light },
  orlenta: { Provider: OrlentaProvider, variant: ThemeVariant.Light },
  dark: { Provider: BaseProvider, variant: ThemeVariant.Dark },
  contrast: { Provider: BaseProvider, variant: ThemeVariant.HighContrast },
};

/** Every family that the address asks for, or all, in the theme it asks for. */
export function SpecimenPage({ families }: { families: Family[] }) {
  const address = new URLSearchParams(window.location.search);
  const family = address.get('family');
  const theme = (address.get('theme') ?? 'base') as keyof typeof themes;
  const { Provider, variant } = themes[theme];
  const locale = address.get('locale') === 'th' ? 'th' : 'en';

  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <Provider variant={variant}>
          <ShellProvider isDark={theme === 'dark'} locale={locale}>
            <ScrollView>
              <Surface backgroundColor="surface" style={styles.page} testID="specimen-page">
                {families
                  .filter(({ name, specimens }) => specimens.length && (!family || name === family))
                  .map(({ path, name, specimens }) => (
                    <Surface key={path} style={styles.family}>
                      <Text
                        typography="title/xs"
                        onPress={() => Linking.openURL(`?family=${name}&theme=${theme}`)}
                      >
                        {name}
                      </Text>
                      {specimens.map(([title, Specimen]) => (
                        <Surface key={title} style={styles.specimen}>
                          <Text typography="caption/xs" color="text/active/secondary">
                            {title}
                          </Text>
                          <Specimen />
                        </Surface>
                      ))}
                    </Surface>
                  ))}
              </Surface>
            </ScrollView>
          </ShellProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 40 },
  family: { gap: 24, overflow: 'visible' },
  specimen: { gap: 8, overflow: 'visible' },
});
