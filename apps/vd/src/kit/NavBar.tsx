import { IconButton } from '@tessel/button';
import { Header, type HeaderProps } from '@tessel/header';
import type { TesselIcon } from '@tessel/icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface NavBarProps
  extends Pick<HeaderProps, 'titleTypography' | 'borderBottomWidth' | 'elevation'> {
  type: 'title-caption';
  title: string;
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
  leftIcon,
  onLeftIconPress = () => {},
  rightIcon: RightIcon,
  onRightIconPress,
  ...header
}: NavBarProps) {
  const { top } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <Header
      {...header}
      titleProps={{ testID: 'navbar-title' }}
      top={safeArea ? top : 0}
      icon={leftIcon}
      onLeave={leftIcon && onLeftIconPress}
    >
      {RightIcon && (
        <IconButton aria-label={formatMessage({ id: 'kit.close' })} onPress={onRightIconPress}>
          <RightIcon />
        </IconButton>
      )}
    </Header>
  );
}
