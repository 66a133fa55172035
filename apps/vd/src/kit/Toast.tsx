import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { BOTTOM_TAB_HEIGHT } from '@vd/kit/BOTTOM_TAB_HEIGHT';
import { FadeInView } from '@vd/kit/FadeInView';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface ToastProps {
  visible?: boolean;
  message: string;
  /** Stands before the message. */
  icon?: ReactElement;
  /** Stands above the tab bar. */
  offsetBottomNav?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A short message that floats near the bottom of the screen. The caller decides how long it stays. */
export const Toast = memo(({ visible, message, icon, offsetBottomNav, style }: ToastProps) => {
  const { spacing } = useTessel();
  const insets = useSafeAreaInsets();
  if (!visible) return null;

  return (
    <FadeInView
      duration={100}
      accessibilityLiveRegion="polite"
      {...injectViewId('toast-base-view')}
      style={[
        styles.place,
        {
          bottom: offsetBottomNav ? BOTTOM_TAB_HEIGHT + 28 : 28,
          marginBottom: insets.bottom,
          marginHorizontal: spacing('x4'),
        },
        style,
      ]}
    >
      <Surface
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        style={[styles.content, { gap: spacing('x2'), padding: spacing('x4') }]}
      >
        {icon}
        <Text
          typography="caption/xs"
          color="text/active/tertiary"
          numberOfLines={2}
          style={[styles.message, { paddingRight: spacing('x6') }]}
        >
          {message}
        </Text>
      </Surface>
    </FadeInView>
  );
});
Toast.displayName = 'Toast';

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, zIndex: 9999 },
  content: { flexDirection: 'row', alignItems: 'center' },
  message: { flexShrink: 1 },
});
