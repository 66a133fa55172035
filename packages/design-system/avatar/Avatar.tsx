/*
 * Shows a person as a photo, a portrait or an icon, with an optional crown on the corner. It
 * decides which source is in play and hands the drawing to `AvatarImage` or `AvatarIcon`, which
 * share the size, shape and style computed here. The crown is a sibling of the picture, so the
 * picture's clipping does not cut it off.
 */
import type { TesselIcon } from '@tessel/icons';
import type { ImageProps } from '@tessel/image/Image';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { Pressable, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { AvatarBadge } from './AvatarBadge';
import { AvatarIcon } from './AvatarIcon';
import { AvatarImage } from './AvatarImage';
import { type AvatarShape, type AvatarSize, boxSize } from './avatarSize';
import { avatarRadius } from './PictureBox';

export type AvatarProps = Omit<ViewProps, 'style'> &
  Pick<ImageProps, 'src' | 'fallback' | 'alt'> & {
    size?: AvatarSize;
    shape?: AvatarShape;
    fallbackIcon?: TesselIcon;
    /** "male", "female" or anything else: the portrait shown without a photo. */
    gender?: string;
    onClick?: () => void;
    shouldShowBadge?: boolean;
    /** Dims the avatar, which can still be pressed. */
    disabled?: boolean;
    /** For the picture, not for the box around it. */
    style?: StyleProp<ViewStyle>;
  };

/** The picture of a person. */
export function Avatar({
  size = 'md',
  shape = 'round',
  src,
  fallback,
  fallbackIcon,
  gender,
  onClick,
  shouldShowBadge,
  alt,
  style,
  disabled = false,
  testID = 'tessel-avatar',
  ...view
}: AvatarProps) {
  const tessel = useTessel();
  // Keeps the source that failed, not a flag, so a new `src` is tried without any reset. After A
  // fails, A shows the fallback and B shows B. Should the fallback fail too, the same value is
  // stored again and nothing changes.
  const [failed, setFailed] = useState<ImageProps['src']>();
  const photo = src && src === failed ? fallback : src;
  const avatarSize = boxSize(size, shape);
  const picture = { shape, avatarSize, onClick, style };

  // The remaining props may replace role and label, but `children` comes after them and is always
  // the picture and the crown. An empty `alt` also gets the label 'Avatar'.
  const box: ViewProps = {
    accessible: true,
    role: 'img',
    'aria-label': alt || 'Avatar',
    testID,
    style: {
      ...avatarSize,
      position: 'relative',
      borderRadius: avatarRadius(tessel, shape),
      backgroundColor: disabled ? tessel.color('fill/inactive/primary') : undefined,
      opacity: disabled ? 0.5 : 1,
    },
    ...view,
    children: (
      <>
        {photo || gender ? (
          <AvatarImage
            {...picture}
            src={photo}
            gender={gender}
            alt={alt}
            onError={() => setFailed(src)}
          />
        ) : (
          <AvatarIcon {...picture} size={size} fallbackIcon={fallbackIcon} />
        )}
        <AvatarBadge {...{ size, shape, avatarSize, shouldShowBadge, disabled }} />
      </>
    ),
  };
  // `disabled` is not handed to `Pressable`, which would otherwise block the press.
  return onClick ? <Pressable {...box} onPress={onClick} /> : <View {...box} />;
}
Avatar.displayName = 'Avatar';
