import { useTranslate } from '@core/i18n';
import { OverScreens } from '@core/sheets';
import { onBackPress } from '@platform/back-button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Tip } from '@tessel/tip';
import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  ARROW_SIZE,
  COACHMARK_ACTION_BTN_TEXT_COLOR,
  type CoachmarkStep,
  TOOLTIP_WIDTH,
} from '../constants';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import type { AnchorLayout } from './useAnchorLayout';

interface Props extends CoachmarkStep {
  layout: AnchorLayout;
  arrowDirection: 'up' | 'down';
  currentStepIndex: number;
  totalSteps: number;
  onNext: () => void;
  onDismiss: () => void;
}

/** From the edges of the window. */
const MARGIN = 16;

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) => {
  const background = color('text/static/secondary');
  const arrow = {
    alignSelf: 'flex-start',
    borderLeftWidth: ARROW_SIZE,
    borderRightWidth: ARROW_SIZE,
    borderColor: 'transparent',
  } as const;
  return StyleSheet.create({
    tooltip: { position: 'absolute', width: TOOLTIP_WIDTH },
    card: { gap: spacing('x3'), borderRadius: 8, backgroundColor: background },
    action: {
      alignSelf: 'flex-start',
      paddingHorizontal: spacing('x4'),
      paddingVertical: spacing('x2'),
      borderRadius: borderRadius('full'),
      backgroundColor: color('fill/neutral/secondary'),
    },
    up: { ...arrow, borderBottomWidth: ARROW_SIZE, borderBottomColor: background },
    down: { ...arrow, borderTopWidth: ARROW_SIZE, borderTopColor: background },
  });
});

/** One step of the tour, beside the element that it is about. */
export function CoachmarkTooltip({
  layout: { x, y, width, height },
  arrowDirection,
  currentStepIndex,
  totalSteps,
  titleKey,
  actionTextKey,
  onNext,
  onDismiss,
}: Props) {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const window = useWindowDimensions();
  useEffect(() => onBackPress(onDismiss), [onDismiss]);

  const middle = x + width / 2;
  const left = Math.min(
    Math.max(middle - TOOLTIP_WIDTH / 2, MARGIN),
    window.width - TOOLTIP_WIDTH - MARGIN,
  );
  const place = arrowDirection === 'up' ? { top: y + height } : { bottom: window.height - y };
  const arrow = (
    <View style={[styles[arrowDirection], { marginLeft: middle - left - ARROW_SIZE }]} />
  );

  return (
    <OverScreens>
      {/* Until the agent moves on, touches reach only the tooltip. */}
      <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill}>
        <View style={[styles.tooltip, { left }, place]}>
          {arrowDirection === 'up' && arrow}
          <Tip
            title={`${currentStepIndex + 1}/${totalSteps}`}
            text={t(titleKey)}
            onClose={onDismiss}
            bubbleStyle={styles.card}
          >
            <Pressable accessibilityRole="button" onPress={onNext} style={styles.action}>
              <Text typography="label/s" color={COACHMARK_ACTION_BTN_TEXT_COLOR}>
                {t(actionTextKey)}
              </Text>
            </Pressable>
          </Tip>
          {arrowDirection === 'down' && arrow}
        </View>
      </View>
    </OverScreens>
  );
}
