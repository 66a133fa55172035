import { Button } from '@orl/kit/button';
import { Text } from '@orl/kit/text';
import { links, storePage } from '@platform/links';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Application } from '../application';
import { t } from '../texts';
import { Colors, Fonts, IMAGES } from '../theme';

/** All that an agent can do with an app that is too old. */
export function ForceUpdate() {
  useEffect(() => Application.onJSBootstrapped(), []);
  return (
    <View style={styles.screen}>
      <View style={styles.column}>
        <Image source={IMAGES.brandingLogo} resizeMode="contain" style={styles.logo} />
        <Text role="heading" style={styles.title}>
          {t('force_update_title')}
        </Text>
        <Button.Contained title={t('update')} onPress={() => links.open(storePage())} />
      </View>
      <Image source={IMAGES.forceUpdateBackground} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  logo: { width: 200, height: 50 },
  title: { ...Fonts.weight500_20, color: Colors.text, textAlign: 'center' },
  picture: { width: '100%', height: 'auto', aspectRatio: 4 / 3 },
});
