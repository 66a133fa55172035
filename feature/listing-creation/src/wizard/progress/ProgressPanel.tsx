import { useTranslate } from '@core/i18n';
import { Covered } from '@core/sheets/Covered';
import { onBackPress } from '@platform/back-button';
import { IconButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  ChevronDoubleLeftOutline,
  CircleOutline,
  ErrorWarningAlertFill,
} from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, SlideInLeft, SlideOutLeft } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { descriptionErrorBrandsAtom } from '../../draft/descriptionErrorBrandsAtom';
import {
  currentScreenAtom,
  getSetVisitedScreenAtom,
  isProgressPanelHidingAtom,
  progressPanelVisibilityAtom,
} from '../../draft/flowAtoms';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { type Step, stepsAtom } from '../stepsAtom';
import { validationActionsAtom } from '../validationActionsAtom';
import { jumpToStepAtom } from './jumpToStepAtom';

const DURATION = 300;

/** The steps of the wizard, laid over its children from the left, from which the agent jumps to any of them. */
export function ProgressPanel({ children }: PropsWithChildren) {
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

  const close = () => setVisible(false);
  const panel = (
    <>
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
    </>
  );
  return <Covered layer={isVisible && panel}>{children}</Covered>;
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

const looks = {
  ahead: { icon: CircleOutline, color: 'icon/inactive/primary', label: '' },
  complete: {
    icon: CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
    color: 'icon/success/primary',
    label: 'step_complete',
  },
  incomplete: {
    icon: ErrorWarningAlertFill,
    color: 'icon/error/primary',
    label: 'step_incomplete',
  },
} as const;

/** What the agent has not seen yet is not wrong. */
function lookOf({ validateAction, validationResult }: Step, isVisited: boolean) {
  const isUnchecked = validateAction && validationResult === undefined;
  if (!isVisited || isUnchecked) return looks.ahead;
  return validationResult ? looks.incomplete : looks.complete;
}

/** A step of the progress panel, and how it stands. A press leads to it. */
export function ProgressItem({ item }: { item: Step }) {
  const { screen, title } = item;
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const isCurrent = useAtomValue(currentScreenAtom) === screen;
  const isVisited = useAtomValue(getSetVisitedScreenAtom).includes(screen);
  const jump = useSetAtom(jumpToStepAtom);
  const { icon, color, label } = lookOf(item, isVisited);
  return (
    <Surface.Pressable
      accessibilityRole="button"
      aria-label={[t(title), label && t(label)].filter(Boolean).join(', ')}
      accessibilityState={{ selected: isCurrent }}
      backgroundColor={isCurrent ? 'fill/neutral/primary' : 'surface'}
      onPress={() => jump(screen)}
      style={[progressItemStyles.item, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Icon icon={icon} color={color} />
      <Text typography={isCurrent ? 'label/m' : 'body/s'}>{t(title)}</Text>
    </Surface.Pressable>
  );
}

const progressItemStyles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center' },
});
