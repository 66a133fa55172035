import { useTranslate } from '@core/i18n';
import { IconButton } from '@tessel/button';
import { BulletListOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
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
  const title = projectName || t('create_new_listing');
  const fontSize = useFittingSize(title);
  return (
    <Surface backgroundColor="surface" style={{ paddingTop: top }}>
      <View style={[styles.row, { gap: spacing('x2'), padding: spacing('x2') }]}>
        <StepButton />
        <Text
          typography="title/s"
          numberOfLines={1}
          role="heading"
          style={[styles.title, { fontSize }]}
        >
          {title}
        </Text>
        <CreditTypeInfoButton />
        <ExitButton isOnFirstScreen={isOnFirstScreen} />
      </View>
      <ProgressBar />
    </Surface>
  );
}

/** A long name is written smaller before it is cut. */
function useFittingSize(title: string) {
  const { typography } = useTessel();
  const { width } = useWindowDimensions();
  const room = width - BUTTONS;
  return Math.max(12, Math.min(typography('title/s').fontSize, room / (title.length * LETTER)));
}

/** The three buttons of the row, with the space around them. */
const BUTTONS = 168;
/** How wide a letter is on average, for each point of its size. */
const LETTER = 0.6;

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
