import { Icon } from '@tessel/icon';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { SvgCancel } from '@vd/kit/artwork/controls/SvgCancel';
import { BOTTOM_TAB_HEIGHT } from '@vd/kit/BOTTOM_TAB_HEIGHT';
import { PointerIndicator } from '@vd/kit/PointerIndicator';
import type { TabLayout } from '@vd/kit/TabOptions';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const TOOLTIP_WIDTH = 288;

export const centerOf = ({ startX, endX }: TabLayout) => startX + (endX - startX) / 2;

interface Props extends PropsWithChildren {
  /** Where the bubble begins, and where its pointer does, measured from there. */
  left: number;
  pointerLeft: number;
  /** Stands in one line with the cross. */
  heading: ReactNode;
  onClose: () => void;
}

/** A bubble above the tab bar, whose pointer stands above a tab. */
export function TabTooltip({ left, pointerLeft, heading, onClose, children }: Props) {
  const { color, spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View style={[styles.box, { left }]}>
      <View
        style={{
          gap: spacing('x2'),
          padding: spacing('x4'),
          borderRadius: spacing('x4'),
          backgroundColor: color('fill/active/tertiary'),
        }}
      >
        <View style={styles.heading}>
          <View style={styles.text}>{heading}</View>
          <Touchable hitSlop={12} aria-label={formatMessage({ id: 'kit.close' })} onPress={onClose}>
            <Icon icon={SvgCancel} color="icon/active/tertiary" />
          </Touchable>
        </View>
        {children}
      </View>
      <PointerIndicator direction="down" style={[styles.pointer, { left: pointerLeft }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 1000,
    bottom: BOTTOM_TAB_HEIGHT - 10,
    width: TOOLTIP_WIDTH,
  },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flex: 1 },
  pointer: { alignSelf: 'flex-start', marginTop: -3 },
});
