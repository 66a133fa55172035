import { BadgeSmall } from '@tessel/badge';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import { StyleSheet } from 'react-native';
import { getLabelColor, type LabelColor, type LabelKind } from './getLabelColor';

export interface LabelProps {
  text: string;
  type: LabelKind;
  bg: LabelColor;
  /** Shows the first letter in a circle. */
  isRounded?: boolean;
  isSelected?: boolean;
  onPress?: () => void;
}

/** A tag in the colour that the agent chose. */
export function Label({ text, type, bg, isRounded, isSelected, onPress }: LabelProps) {
  const size = useTessel().spacing('x6');
  const shown = isRounded ? ([...text][0] ?? '').toLowerCase() : text;
  const badge = (
    <BadgeSmall
      type="primary"
      color={getLabelColor(type, bg)}
      borderRadius={isRounded ? 'full' : 'small'}
      onPress={onPress}
      style={[styles.start, isRounded && styles.circle]}
      {...injectViewId(`label-${shown}`)}
    >
      <BadgeSmall.Text
        style={isRounded && { fontFamily: 'Inter-Regular', fontSize: size, lineHeight: size }}
      >
        {shown}
      </BadgeSmall.Text>
    </BadgeSmall>
  );
  if (!isSelected) return badge;

  return (
    <Surface borderWidth={1} borderColor="border/active/tertiary" style={styles.ring}>
      <Surface borderWidth={1} borderColor="fill/static/primary" style={styles.ring}>
        {badge}
      </Surface>
    </Surface>
  );
}

const styles = StyleSheet.create({
  start: { alignSelf: 'flex-start' },
  circle: { width: 36, height: 36 },
  ring: { alignSelf: 'flex-start', borderRadius: 18 },
});
