import { useTranslate } from '@core/i18n';
import { IconButton } from '@tessel/button';
import { BulletListOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Screen } from '../../base/Screen';
import { currentScreenAtom, progressPanelVisibilityAtom } from '../../draft/flowAtoms';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { CreditTypeInfoButton } from '../credits/CreditTypeInfoButton';
import { headerUIAtom } from '../headerUIAtom';
import { ExitButton } from './ExitButton';
import { ProgressBar } from './ProgressBar';

/** Stands above all steps of the wizard. */
export function Header({ isOnFirstScreen }: { isOnFirstScreen: boolean }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const { top } = useSafeAreaInsets();
  const { projectName } = useAtomValue(headerUIAtom);
  return (
    <Surface backgroundColor="surface" style={{ paddingTop: top }}>
      <View style={[styles.row, { gap: spacing('x2'), padding: spacing('x2') }]}>
        <StepButton />
        <Text typography="title/s" numberOfLines={1} role="heading" style={styles.title}>
          {projectName || t('create_new_listing')}
        </Text>
        <CreditTypeInfoButton />
        <ExitButton isOnFirstScreen={isOnFirstScreen} />
      </View>
      <ProgressBar />
    </Surface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});

/** Opens the list of the steps. A save leads on by itself, and would take the agent away again. */
function StepButton() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const [isVisible, setVisible] = useAtom(progressPanelVisibilityAtom);
  const isSaving = useAtomValue(currentScreenAtom) === Screen.SaveListing;
  return (
    <IconButton
      type="tertiary"
      testID="test-step-button"
      aria-label={t('your_progress')}
      disabled={isSaving}
      onPress={() => setVisible(!isVisible)}
    >
      <BulletListOutline />
    </IconButton>
  );
}
