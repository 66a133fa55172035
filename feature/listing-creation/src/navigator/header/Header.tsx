import { useTranslate } from '@core/i18n';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CreditTypeInfoButton } from '../../credits/CreditTypeInfoButton';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { headerUIAtom } from '../../steps/frame/headerUIAtom';
import { ProgressBar } from '../../steps/frame/ProgressBar';
import { ExitButton } from './ExitButton';
import { StepButton } from './StepButton';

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
