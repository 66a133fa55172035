import { RoundButton, type RoundButtonProps } from '@tessel/button';
import {
  ArrowLeftOutline,
  ChevronLeftSmallOutline,
  CrossedLargeCloseOutline,
  type TesselIcon,
} from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Surface, type SurfaceProps } from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface HeaderProps extends Pick<SurfaceProps, 'borderBottomWidth' | 'elevation'> {
  title?: string;
  titleTypography?: TextProps['typography'];
  titleTestID?: string;
  titleAlign?: 'left' | 'center';
  /** Without it no button stands before the title. */
  onLeave?: () => void;
  /** That of the brand for going back, unless given. */
  icon?: TesselIcon;
  /** Takes the place of the usual button, or adds to it. */
  leaveButton?: Partial<RoundButtonProps>;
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
  titleTestID,
  titleAlign,
  onLeave,
  icon,
  leaveButton,
  top = 0,
  isDark = false,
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
      <Text
        role={title ? 'heading' : undefined}
        typography={titleTypography}
        color={isDark ? 'text/static/primary' : 'text/active/primary'}
        numberOfLines={1}
        testID={titleTestID}
        style={[styles.title, { textAlign: titleAlign }]}
      >
        {title}
      </Text>
      {!!children && <View style={[styles.actions, { gap: spacing('x3') }]}>{children}</View>}
    </Surface>
  );
}

const height = 64;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  title: { flex: 1 },
  actions: { flexDirection: 'row', alignItems: 'center' },
});
