/*
 * Draws an icon in the avatar's box when there is neither photo nor gender. The icon's side
 * follows `size`, 24 in a 'md' box of 64, while the box gets its measures from `avatarSize`, so
 * both must come from the same size.
 */
import type { TesselIcon } from '@tessel/icons';
import { PeopleCircleUserPersonAvatar2Fill } from '@tessel/icons/firstIcons';
import { useTessel } from '@tessel/theme';
import { type AvatarSize, iconSize } from './avatarSize';
import { PictureBox, type PictureBoxProps } from './PictureBox';

export type AvatarIconProps = PictureBoxProps & { size?: AvatarSize; fallbackIcon?: TesselIcon };

export function AvatarIcon({
  size = 'md',
  fallbackIcon: Drawing = PeopleCircleUserPersonAvatar2Fill,
  ...box
}: AvatarIconProps) {
  const side = iconSize(size);
  return (
    <PictureBox {...box}>
      <Drawing width={side} height={side} fill={useTessel().color('icon/active/secondary')} />
    </PictureBox>
  );
}
AvatarIcon.displayName = 'AvatarIcon';
