import { useLocalize } from '@vd/base/locale/useLocalize';
import { Colors } from '@vd/base/theme/Colors';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface ScrollArrowProps {
  side: 'left' | 'right';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Lies over an end of the strip behind which there are more tabs. */
export function ScrollArrow({ side, onPress, style }: ScrollArrowProps) {
  const { formatMessage } = useLocalize();
  return (
    <Touchable
      accessibilityLabel={formatMessage({ id: `kit.tabs_${side}` })}
      onPress={onPress}
      style={[styles.arrow, { [side]: 0 }, style]}
    >
      <IconDeskora
        name={IconDeskora.icons.ChevronRight}
        style={[styles.icon, side === 'left' && styles.turned]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: Colors.white,
  },
  icon: { fontSize: 24, color: Colors.mineShaft },
  turned: { transform: [{ rotate: '180deg' }] },
});
