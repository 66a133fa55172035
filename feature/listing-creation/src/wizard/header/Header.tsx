import { useTranslate } from '@core/i18n';
import { IconButton } from '@tessel/button';
import { BulletListOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { useState } from 'react';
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
  const { fontScale } = useWindowDimensions();
  return (
    <Surface backgroundColor="surface" style={{ paddingTop: top }}>
      <View style={[styles.row, { gap: spacing('x2'), padding: spacing('x2') }]}>
        <StepButton />
        <Title key={`${title} ${fontScale}`}>{title}</Title>
        <CreditTypeInfoButton />
        <ExitButton isOnFirstScreen={isOnFirstScreen} />
      </View>
      <ProgressBar />
    </Surface>
  );
}

/** A name that does not fit is written smaller before it is cut. */
function Title({ children }: { children: string }) {
  const { fontSize } = useTessel().typography('title/s');
  const [room, setRoom] = useState(0);
  const [fullWidth, setFullWidth] = useState(0);
  const fitting = Math.floor(fontSize * Math.min(1, room / fullWidth));
  return (
    <View style={styles.title} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <View style={styles.endless}>
        <Text
          typography="title/s"
          numberOfLines={1}
          role="heading"
          onLayout={({ nativeEvent }) => setFullWidth((known) => known || nativeEvent.layout.width)}
          style={room > 0 && fullWidth > 0 && { fontSize: Math.max(12, fitting), maxWidth: room }}
        >
          {children}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, overflow: 'hidden' },
  /** In which a name shows how wide it is. */
  endless: { width: 4000, flexDirection: 'row' },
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
