import { Button } from '@orl/kit/button';
import { Text } from '@orl/kit/text';
import { DrawerActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '../texts';
import { Colors, Fonts } from '../theme';

/** Stands in the place of a feature that is still to come. */
export function NotBuiltScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <Button
        iconStart="menu"
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        style={styles.menu}
      />
      <View style={styles.message}>
        <Text role="heading" style={styles.title}>
          {t('not_built_title')}
        </Text>
        <Text style={styles.text}>{t('not_built_description')}</Text>
        {isFocused && navigation.canGoBack() && (
          <Button.Outlined title={t('back')} onPress={navigation.goBack} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  menu: { width: 56, height: 56 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  title: { ...Fonts.weight700_20, color: Colors.text },
  text: { ...Fonts.weight300_16, color: Colors.text, textAlign: 'center' },
});
