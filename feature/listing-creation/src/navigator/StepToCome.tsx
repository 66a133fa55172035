import { useTranslate } from '@core/i18n';
import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { ListingCreationTranslation } from '../ListingCreationTranslation';
import { Footer } from '../steps/frame/Footer';
import type { WizardRoutes } from '../steps/frame/stackNavigationRef';
import { stepsAtom } from '../steps/frame/stepsAtom';

/** Stands in the place of a step that is still to come. */
export function StepToCome() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { name } = useRoute();
  const navigation = useNavigation<NavigationProp<WizardRoutes>>();
  const steps = useAtomValue(stepsAtom);
  const position = steps.findIndex(({ screen }) => screen === name);
  const next = steps[position + 1]?.screen;
  return (
    <View style={styles.screen}>
      <View style={[styles.screen, styles.centre]}>
        <Text typography="title/s">{t(steps[position]?.title ?? '')}</Text>
        <Text>{t('step_to_come')}</Text>
      </View>
      {next && (
        <Footer>
          <Footer.PrimaryAction onPress={() => navigation.navigate(next)}>
            {t('next')}
          </Footer.PrimaryAction>
        </Footer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  centre: { alignItems: 'center', justifyContent: 'center' },
});
