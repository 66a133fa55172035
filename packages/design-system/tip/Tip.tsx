import { Icon } from '@tessel/icon';
import { CrossedLargeCloseOutline } from '@tessel/icons/firstIcons';
import { useLabels } from '@tessel/labels';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { PointerIndicator } from './PointerIndicator';

export interface TipProps extends ViewProps {
  /** Stands in one line with the cross, and the text below them. */
  title?: string;
  /** Where it stands in a tour. */
  step?: string;
  text?: ReactNode;
  /** Without it there is no cross. */
  onClose?: () => void;
  closeButton?: Partial<PressableProps>;
  /** The cross is the only way on: nobody should have to look for it. */
  isCrossStrong?: boolean;
  /** Which way it points. Its place along the edge is in the middle unless styled. */
  pointer?: 'up' | 'down';
  pointerStyle?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
}

/** A dark bubble that explains what it points at. Its owner places it. */
export function Tip({
  title,
  step,
  text,
  onClose,
  closeButton,
  isCrossStrong = false,
  pointer,
  pointerStyle,
  bubbleStyle,
  children,
  ...view
}: TipProps) {
  const { spacing } = useTessel();
  const { close } = useLabels();
  const gap = spacing('x2');
  const line = (typography: 'label/s' | 'label/xs', words: ReactNode) =>
    !!words && (
      <Text typography={typography} color="text/active/tertiary">
        {words}
      </Text>
    );
  const hasHead = !!(step || title || text || onClose);
  return (
    <View {...view}>
      {pointer === 'up' && <PointerIndicator style={[styles.above, pointerStyle]} />}
      <Surface
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        style={[styles.bubble, { padding: spacing('x4'), gap: spacing('x4') }, bubbleStyle]}
      >
        {hasHead && (
          <View style={{ gap }}>
            <View style={styles.row}>
              <View style={[styles.texts, { gap }]}>
                {line('label/s', title ?? step)}
                {!title && line('label/xs', text)}
              </View>
              {onClose && (
                <Pressable
                  accessibilityRole="button"
                  aria-label={close}
                  onPress={onClose}
                  {...closeButton}
                  style={styles.close}
                >
                  <View style={isCrossStrong && styles.disc}>
                    <Icon
                      icon={CrossedLargeCloseOutline}
                      color={isCrossStrong ? 'fill/active/tertiary' : 'icon/active/tertiary'}
                    />
                  </View>
                </Pressable>
              )}
            </View>
            {!!title && line('label/xs', text)}
          </View>
        )}
        {children}
      </Surface>
      {pointer === 'down' && (
        <PointerIndicator direction="down" style={[styles.below, pointerStyle]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Pointer and bubble read as one shape.
  above: { alignSelf: 'center', marginBottom: -3 },
  below: { alignSelf: 'center', marginTop: -3 },
  bubble: { flexShrink: 1, overflow: 'visible' },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flexGrow: 1, flexShrink: 1 },
  // Reaches into the padding: its cross stands in the corner, level with the first line.
  close: {
    width: 44,
    height: 44,
    margin: -12,
    marginLeft: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { padding: 4, borderRadius: 16, backgroundColor: 'white' },
});
