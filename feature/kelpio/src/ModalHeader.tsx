import { useDialogTitle } from '@platform/modal';
import { Header, type HeaderProps } from '@tessel/header';
import type { TesselIcon } from '@tessel/icons';

interface Props extends Pick<HeaderProps, 'titleTypography'> {
  title: string;
  leftIcon: TesselIcon;
  /** What a screen reader says of the icon. */
  leftIconLabel: string;
  onLeftIconPress: () => void;
}

export const ModalHeader = ({
  titleTypography = 'title/s',
  leftIcon,
  leftIconLabel,
  onLeftIconPress,
  ...header
}: Props) => (
  <Header
    {...header}
    titleTypography={titleTypography}
    titleProps={useDialogTitle()}
    icon={leftIcon}
    onLeave={onLeftIconPress}
    leaveButton={{ 'aria-label': leftIconLabel }}
  />
);
