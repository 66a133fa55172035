import { useTranslate } from '@core/i18n';
import { Animation } from '@platform/animation';
import { useDialogTitle } from '@platform/modal';
import { BottomSheet, type BottomSheetHandle } from '@tessel/bottom-sheet';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  LPI_ONBOARDING_SEEN_KEY,
  ONBOARDING_IMAGE_HEIGHT,
  SNAP_HEIGHT,
  STEP_KEYS,
} from '../constants';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { unifiedLPIStorage } from '../unifiedLPIStorage';
import LpiOnboarding from './LpiOnboarding.json';

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) => {
  const line = {
    borderColor: color('border/active/secondary'),
  };
  return StyleSheet.create({
    sheet: { flex: 1 },
    handle: {
      alignSelf: 'center',
      width: 32,
      height: 4,
      marginVertical: spacing('x2'),
      borderRadius: borderRadius('small'),
      backgroundColor: color('fill/neutral/tertiary'),
    },
    content: { flex: 1, padding: spacing('x4'), gap: spacing('x4') },
    centred: { textAlign: 'center' },
    frame: {
      ...line,
      height: ONBOARDING_IMAGE_HEIGHT,
      flexShrink: 1, // a small phone has room for the texts first
      overflow: 'hidden',
      borderWidth: 1,
      borderRadius: borderRadius('large'),
      backgroundColor: color('fill/neutral/primary'),
    },
    texts: { gap: spacing('x1') },
    footer: {
      ...line,
      padding: spacing('x4'),
      borderTopWidth: StyleSheet.hairlineWidth,
      backgroundColor: color('fill/neutral/secondary'),
    },
  });
});

/** By which the sheet is known to whoever hears the screen. */
const Title = ({ children }: { children: string }) => (
  <Text {...useDialogTitle()} typography="label/l" style={stylesOf(useTessel()).centred}>
    {children}
  </Text>
);

/** Introduces the insights, at every visit until the agent has pressed its button. */
export function Onboarding({ onExploreInsights }: { onExploreInsights?: () => void }) {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => {
    if (!unifiedLPIStorage.getBoolean(LPI_ONBOARDING_SEEN_KEY)) sheet.current?.open();
  }, []);

  const explore = () => {
    unifiedLPIStorage.set(LPI_ONBOARDING_SEEN_KEY, true);
    onExploreInsights?.();
    sheet.current?.close();
  };
  const [step] = STEP_KEYS;

  return (
    <BottomSheet ref={sheet} snapHeight={SNAP_HEIGHT}>
      <View style={styles.sheet}>
        <View style={styles.handle} />
        <View style={styles.content}>
          <Title>{t('unifiedLPI.onboarding.title')}</Title>
          <View style={styles.frame}>
            <Animation
              source={LpiOnboarding}
              autoPlay
              loop
              resizeMode="cover"
              style={StyleSheet.absoluteFill}
            />
          </View>
          <View style={styles.texts}>
            <Text typography="label/m" style={styles.centred}>
              {step && t(step.title)}
            </Text>
            <Text typography="body/s" style={styles.centred}>
              {step && t(step.description)}
            </Text>
          </View>
        </View>
        <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
          <Button type="secondary" onPress={explore}>
            <Button.Text>{t('unifiedLPI.onboarding.explore_insights')}</Button.Text>
          </Button>
        </View>
      </View>
    </BottomSheet>
  );
}
