import { IconButton } from '@tessel/button';
import type { TesselIcon } from '@tessel/icons';
import { Surface, type SurfaceProps } from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavBarHeight } from '@vd/kit/NavBarHeight';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface NavBarProps
  extends Pick<SurfaceProps, 'borderBottomWidth' | 'elevation'>,
    Pick<TitleContentProps, 'title' | 'titleTypography'> {
  type: 'title-caption';
  /** Keeps the bar below the status bar of the phone. */
  safeArea?: boolean;
  leftIcon?: TesselIcon;
  onLeftIconPress?: () => void;
  rightIcon?: TesselIcon;
  onRightIconPress?: () => void;
}

/** The title bar of a screen that draws its own. */
export function NavBar({
  type: _,
  safeArea,
  title,
  titleTypography,
  leftIcon: LeftIcon,
  onLeftIconPress,
  rightIcon: RightIcon,
  onRightIconPress,
  borderBottomWidth,
  elevation,
}: NavBarProps) {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      backgroundColor="surface"
      borderBottomWidth={borderBottomWidth}
      elevation={elevation}
      style={[
        styles.bar,
        { gap: spacing('x2'), paddingTop: safeArea ? top : 0, paddingHorizontal: spacing('x2') },
      ]}
    >
      {LeftIcon && (
        <IconButton aria-label={formatMessage({ id: 'kit.back' })} onPress={onLeftIconPress}>
          <LeftIcon />
        </IconButton>
      )}
      <View style={[styles.title, !LeftIcon && { paddingLeft: spacing('x2') }]}>
        <TitleContent title={title} titleTypography={titleTypography} />
      </View>
      {RightIcon && (
        <IconButton aria-label={formatMessage({ id: 'kit.close' })} onPress={onRightIconPress}>
          <RightIcon />
        </IconButton>
      )}
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', zIndex: 1, overflow: 'visible' },
  title: { flex: 1 },
});

interface TitleContentProps extends Pick<TextProps, 'numberOfLines'> {
  title: string;
  titleTypography?: TextProps['typography'];
  textColor?: TextProps['color'];
}

const TitleContent = ({
  title,
  titleTypography = 'title/s',
  numberOfLines = 1,
  textColor,
}: TitleContentProps) => (
  <View style={{ height: NavBarHeight.Small, justifyContent: 'center' }}>
    <Text
      role="heading"
      testID="navbar-title"
      typography={titleTypography}
      color={textColor}
      numberOfLines={numberOfLines}
    >
      {title}
    </Text>
  </View>
);
