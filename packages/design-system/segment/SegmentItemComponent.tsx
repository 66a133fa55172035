import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { pressBySpace } from '@tessel/selection/pressBySpace';
import { useProgress } from '@tessel/selection/useProgress';
import { Surface, usePressableState } from '@tessel/surface';
import { type ColorToken, oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

export type SegmentItem = {
  eventKey: string | number;
  label?: string;
  icon?: TesselIcon;
  disabled?: boolean;
};

type SegmentItemProps = {
  item: SegmentItem;
  isActive: boolean;
  onPress: (eventKey: SegmentItem['eventKey']) => void;
};

const itemStyles = oncePerTheme(({ borderRadius, segmentItemBorderRadius, spacing }) =>
  StyleSheet.create({
    item: { flex: 1, height: 36, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      maxWidth: '100%',
      borderRadius: borderRadius(segmentItemBorderRadius()),
      paddingVertical: spacing('x2'),
      paddingHorizontal: spacing('x3'),
      gap: spacing('x1'),
    },
    label: { flexShrink: 1 },
  }),
);

function iconColor(disabled: boolean, isActive: boolean): ColorToken {
  if (disabled) return 'icon/inactive/tertiary';
  return isActive ? 'icon/active/tertiary' : 'icon/active/secondary';
}

export function SegmentItemComponent({ item, isActive, onPress }: SegmentItemProps) {
  const { eventKey, label, icon, disabled = false } = item;
  const tessel = useTessel();
  const { color } = tessel;
  const styles = itemStyles(tessel);
  const press = () => onPress(eventKey);
  const { props } = usePressableState({
    disabled,
    onPress: press,
    ...pressBySpace(press, disabled),
  });

  const progress = useProgress(isActive, 200);
  const labelColors = disabled
    ? [color('text/inactive/tertiary'), color('text/inactive/tertiary')]
    : [color('text/active/secondary'), color('text/active/tertiary')];
  const colored = useAnimatedStyle(() => ({
    color: interpolateColor(progress.value, [0, 1], labelColors),
  }));

  return (
    <Surface.Pressable
      accessibilityRole="tab"
      aria-selected={isActive}
      {...props}
      backgroundColor="fill/transparency/secondary"
      borderRadius={tessel.segmentItemBorderRadius()}
      elevation={isActive ? 'hard/down/small' : undefined}
      style={styles.item}
    >
      <View style={styles.content}>
        {icon && <Icon icon={icon} color={iconColor(disabled, isActive)} />}
        {label && (
          <Animated.Text
            numberOfLines={1}
            style={[tessel.typography('label/xs'), styles.label, colored]}
          >
            {label}
          </Animated.Text>
        )}
      </View>
    </Surface.Pressable>
  );
}
