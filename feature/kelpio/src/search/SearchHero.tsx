import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom } from 'jotai';
import { ImageBackground, StyleSheet, type ViewProps } from 'react-native';
import kelpioHero from '../assets/images/kelpio-hero.png';
import { Screen, useOpenScreen } from '../Screen';
import { draftSectorAtom } from '../state';
import { useTexts } from '../useTexts';
import type { Sector } from '../vocabulary/propertyTypes';
import { KelpioTabs } from './KelpioTabs';
import { SearchBar } from './SearchBar';

/** In the order in which agents ask for them. */
const sectors: Sector[] = ['RESIDENTIAL', 'COMMERCIAL', 'INDUSTRIAL', 'LAND', 'AGRICULTURE'];

/** Stands at the top of every screen. */
export function SearchHero({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  const { spacing } = useTessel();
  const t = useTexts();
  const [sector, setSector] = useAtom(draftSectorAtom);
  const openScreen = useOpenScreen();
  return (
    <ImageBackground
      testID="test-kelpio-search-hero"
      source={kelpioHero}
      resizeMode="cover"
      onLayout={onLayout}
      imageStyle={styles.picture}
      style={[styles.hero, { padding: spacing('x4'), gap: spacing('x3') }]}
    >
      <Text role="heading" typography="title/xs">
        {t('search.title')}
      </Text>
      <KelpioTabs
        items={sectors.map((id) => ({ id, label: t(`search.tabs.${id.toLowerCase()}`) }))}
        selectedId={sector}
        onSelect={(id) => {
          if (id === sector) return;
          setSector(id);
          // The figures on the other screens are of the sector that was searched.
          openScreen(Screen.Home);
        }}
      />
      <SearchBar />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  hero: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
