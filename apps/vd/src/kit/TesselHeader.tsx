import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline, CrossedLargeCloseOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { injectViewId } from '@vd/kit/injectViewId';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface TesselHeaderProps {
  title?: string;
  onBack?: () => void;
  rightActions?: ReactNode;
  /** Whether the button goes back, or closes the screen. */
  variant?: 'back' | 'default';
}

/** The top bar of a screen of its own. */
export function TesselHeader({ title, onBack, rightActions, variant = 'back' }: TesselHeaderProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const isBack = variant === 'back';
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderBottomWidth={1}
      style={[
        styles.bar,
        { gap: spacing('x4'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') },
      ]}
    >
      <RoundButton
        small
        aria-label={formatMessage({ id: isBack ? 'kit.back' : 'kit.close' })}
        onPress={onBack}
        style={styles.button}
        {...injectViewId('back-button')}
      >
        {isBack ? <ArrowLeftOutline /> : <CrossedLargeCloseOutline />}
      </RoundButton>
      <Text typography="label/l" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {!!rightActions && <View style={styles.actions}>{rightActions}</View>}
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.08)',
  },
  button: { width: 40, height: 40, borderRadius: 20 },
  title: { flex: 1 },
  actions: { flexDirection: 'row', gap: 12 },
});
