import { RoundButton, type RoundButtonProps } from '@tessel/button';
import type { TesselIcon } from '@tessel/icons';
import {
  ArrowLeftOutline,
  ChevronLeftSmallOutline,
  CrossedLargeCloseOutline,
} from '@tessel/icons/firstIcons';
import { useLabels } from '@tessel/labels';
import { Surface, type SurfaceProps } from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface HeaderProps
  extends Pick<SurfaceProps, 'borderBottomWidth' | 'elevation' | 'testID' | 'style'> {
  /** A text, or what a screen draws in its place. */
  title?: ReactNode;
  titleTypography?: TextProps['typography'];
  titleProps?: TextProps;
  /** Without it no button stands before the title. */
  onLeave?: () => void;
  /** That of the brand for going back, unless given. */
  icon?: TesselIcon;
  /** Adds to the usual button. */
  leaveButton?: Partial<RoundButtonProps>;
  /** Stands in place of the usual button. */
  start?: ReactNode;
  /** Without the phone's own bar. */
  height?: number;
  /** Of the phone's own bar, which the header lies beneath as well. */
  top?: number;
  /** For what edits photos and videos. */
  isDark?: boolean;
  /** What else can be done on the screen. */
  children?: ReactNode;
}

/** The top of a screen: the way back, what the screen is, and what else can be done there. */
export function Header({
  title,
  titleTypography = 'label/l',
  titleProps,
  onLeave,
  icon,
  leaveButton,
  start,
  height = 64,
  top = 0,
  isDark = false,
  style,
  children,
  ...surface
}: HeaderProps) {
  const { spacing, buttonsBorderRadius } = useTessel();
  const { back, close } = useLabels();
  // An arrow in a circle, or a chevron in a frame.
  const backIcon = buttonsBorderRadius() === 'full' ? ArrowLeftOutline : ChevronLeftSmallOutline;
  const Icon = icon ?? backIcon;
  return (
    <Surface
      backgroundColor={isDark ? 'fill/static/secondary' : 'fill/neutral/secondary'}
      borderColor={isDark ? 'border/static/secondary' : 'border/active/secondary'}
      borderBottomWidth={1}
      {...surface}
      style={[
        styles.bar,
        { gap: spacing('x4'), paddingHorizontal: spacing('x4') },
        { minHeight: height + top, paddingTop: top },
        style,
      ]}
    >
      {onLeave && (
        <RoundButton
          small
          type={isDark ? 'dark' : 'secondary'}
          aria-label={Icon === CrossedLargeCloseOutline ? close : back}
          onPress={onLeave}
          {...leaveButton}
        >
          <Icon />
        </RoundButton>
      )}
      {start}
      {typeof title === 'string' && title && (
        <Text
          role="heading"
          typography={titleTypography}
          color={isDark ? 'text/static/primary' : 'text/active/primary'}
          numberOfLines={1}
          {...titleProps}
          style={[styles.title, titleProps?.style]}
        >
          {title}
        </Text>
      )}
      {!!title && typeof title !== 'string' && <View style={styles.title}>{title}</View>}
      {!!children && <View style={[styles.actions, { gap: spacing('x3') }]}>{children}</View>}
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  title: { flex: 1 },
  actions: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
});
