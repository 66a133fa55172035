/*
 * Renders a round button that turns the carousel's page to the left or right. useTurn ties it to
 * the carousel and says when there is no page to turn to, and the colour helpers choose its look
 * from the type and isDark. It has to stand within a carousel, as the hook and the blur both read
 * its context.
 */
import { Icon } from '@tessel/icon';
import { ChevronLeftSmallOutline, ChevronRightSmallOutline } from '@tessel/icons';
import { Surface, type SurfacePressableProps } from '@tessel/surface';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  getArrowButtonBackgroundColor,
  getArrowButtonBorderColor,
  getArrowButtonIconColor,
} from './arrowButtonColors';
import { Blur } from './Blur';
import { ARROW_BUTTON_SIZE, ArrowButtonType } from './constants';
import { type Direction, useTurn } from './useTurn';

/**
 * Children are left out because the button draws its own icon.
 */
export type ArrowButtonProps = Omit<SurfacePressableProps, 'children' | 'style'> & {
  direction: Direction;
  type?: ArrowButtonType;
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The caller's props come after those of useTurn, so an onPress handed in replaces the turning of
 * the page.
 */
export function ArrowButton({
  direction,
  type = ArrowButtonType.Primary,
  isDark = false,
  style,
  ...pressable
}: ArrowButtonProps) {
  const turn = useTurn(direction);
  // Primary is set off by its shadow, the other types by the blur behind the icon.
  const isPrimary = type === ArrowButtonType.Primary;
  return (
    <Surface.Pressable
      {...turn}
      accessibilityRole="button"
      borderRadius="full"
      borderWidth={type === ArrowButtonType.Tertiary ? 0 : 1}
      backgroundColor={getArrowButtonBackgroundColor(type, isDark)}
      borderColor={getArrowButtonBorderColor(isDark)}
      elevation={isPrimary ? 'soft/down/small' : undefined}
      {...pressable}
      style={[styles.button, turn.disabled && styles.disabled, style]}
    >
      {!isPrimary && <Blur />}
      <Icon
        icon={direction === 'left' ? ChevronLeftSmallOutline : ChevronRightSmallOutline}
        color={getArrowButtonIconColor(type, isDark)}
      />
    </Surface.Pressable>
  );
}
ArrowButton.displayName = 'Carousel.ArrowButton';

const styles = StyleSheet.create({
  button: {
    width: ARROW_BUTTON_SIZE,
    height: ARROW_BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
});
