import { useTranslate } from '@core/i18n';
import { onBackPress } from '@platform/back-button';
import { IconButton } from '@tessel/button';
import { ChevronDoubleLeftOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, SlideInLeft, SlideOutLeft } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { descriptionErrorBrandsAtom } from './descriptionErrorBrandsAtom';
import { isProgressPanelHidingAtom, progressPanelVisibilityAtom } from './flowAtoms';
import { ProgressItem } from './ProgressItem';
import { stepsAtom } from './stepsAtom';
import { validationActionsAtom } from './validationActionsAtom';

const DURATION = 300;

/** The steps of the wizard, laid over it from the left, from which the agent jumps to any of them. */
export function ProgressPanel() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { color, spacing } = useTessel();
  const { top, bottom } = useSafeAreaInsets();
  const [isVisible, setVisible] = useAtom(progressPanelVisibilityAtom);
  // Read while the panel is closed, too: a step is checked only while somebody reads its result.
  const steps = useAtomValue(stepsAtom);
  useAtomValue(descriptionErrorBrandsAtom);
  useOpening(isVisible);

  useEffect(
    () => (isVisible ? onBackPress(() => setVisible(false)) : undefined),
    [isVisible, setVisible],
  );

  if (!isVisible) return null;
  const close = () => setVisible(false);
  return (
    <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
      <Animated.View
        entering={FadeIn.duration(DURATION)}
        exiting={FadeOut.duration(DURATION)}
        style={[StyleSheet.absoluteFill, { backgroundColor: color('fill/overlay') }]}
      >
        <Pressable
          testID="test-progress-panel-backdrop"
          accessible={false}
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View
        entering={SlideInLeft.duration(DURATION)}
        exiting={SlideOutLeft.duration(DURATION)}
        style={styles.panel}
      >
        <Surface
          backgroundColor="surface"
          style={[
            styles.content,
            { paddingTop: top + spacing('x4'), paddingBottom: bottom + spacing('x4') },
          ]}
        >
          <View style={[styles.title, { paddingHorizontal: spacing('x4') }]}>
            <Text typography="label/l" role="heading">
              {t('your_progress')}
            </Text>
            <IconButton type="secondary" aria-label={t('close_progress')} onPress={close}>
              <ChevronDoubleLeftOutline />
            </IconButton>
          </View>
          {steps.map((step) => (
            <ProgressItem key={`${step.screen}-${step.title}`} item={step} />
          ))}
        </Surface>
      </Animated.View>
    </View>
  );
}

/** Has the steps checked when the panel opens, and says so while it slides away. */
function useOpening(isVisible: boolean) {
  const validate = useSetAtom(validationActionsAtom);
  const setHiding = useSetAtom(isProgressPanelHidingAtom);
  const wasVisible = useRef(false);

  useEffect(() => {
    if (isVisible) validate();
    const isHiding = wasVisible.current && !isVisible;
    wasVisible.current = isVisible;
    setHiding(isHiding);
    if (!isHiding) return;
    const timer = setTimeout(() => setHiding(false), DURATION);
    return () => clearTimeout(timer);
  }, [isVisible, validate, setHiding]);
}

const styles = StyleSheet.create({
  panel: { width: '75%', height: '100%' },
  content: { flex: 1, borderTopEndRadius: 24, borderBottomEndRadius: 24 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
