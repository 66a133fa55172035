import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Surface, type SurfacePressableProps } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { surfaceBackgroundColor } from './surfaceBackgroundColor';

export interface SelectionCardProps extends Pick<SurfacePressableProps, 'onPress'> {
  id: string;
  icon: TesselIcon;
  label: string;
  isSelected: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One of a few tiles of which one is chosen. */
export const SelectionCard = ({
  id,
  icon,
  label,
  isSelected,
  onPress,
  style,
}: SelectionCardProps) => (
  <Surface.Pressable
    {...injectViewId(`${id}-surface`)}
    accessibilityRole="radio"
    aria-checked={isSelected}
    backgroundColor={surfaceBackgroundColor}
    borderRadius="medium"
    borderWidth={isSelected ? 2 : 1}
    borderColor={isSelected ? 'border/active/tertiary' : 'border/active/primary'}
    onPress={onPress}
    style={[styles.card, { gap: useTessel().spacing('x2') }, style]}
  >
    <Icon icon={icon} {...injectViewId(`${id}-icon`)} />
    <Text
      {...injectViewId(`${id}-label`)}
      typography="body/xs"
      color={isSelected ? 'text/active/primary' : 'text/inactive/secondary'}
      numberOfLines={1}
    >
      {label}
    </Text>
  </Surface.Pressable>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', minHeight: 80, paddingHorizontal: 8 },
});
