/*
 * Shows a photo, or the portrait for the gender when there is none, cropped to fill the avatar's
 * box. Load errors are only passed up; the caller answers by sending another `src`.
 */
import { Image, type ImageProps } from '@tessel/image/Image';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { PictureBox, type PictureBoxProps, pictureStyle } from './PictureBox';
import { portraits } from './portraits';

export type AvatarImageProps = PictureBoxProps &
  Pick<ImageProps, 'src' | 'alt' | 'onError'> & {
    /** Chooses the portrait where there is no photo. */
    gender?: string;
  };

/**
 * Without a gender the result is falsy, so nothing is drawn; 'undisclosed' or any other text gives
 * the neutral portrait.
 */
const portraitOf = (gender?: string) =>
  gender && (gender === 'male' || gender === 'female' ? portraits[gender] : portraits.neutral);

export function AvatarImage({
  src,
  gender,
  alt,
  onError,
  shape = 'round',
  style,
  ...box
}: AvatarImageProps) {
  const picture = src || portraitOf(gender);
  const frame = pictureStyle(useTessel(), shape);
  if (!picture) return null;
  // The caller's `style` follows the shadow and can replace it.
  return (
    <PictureBox {...box} shape={shape} style={[styles.shadow, style]}>
      <Image src={picture} alt={alt} objectFit="cover" style={frame} onError={onError} />
    </PictureBox>
  );
}
AvatarImage.displayName = 'AvatarImage';

const styles = StyleSheet.create({
  shadow: { boxShadow: [{ offsetX: 0, offsetY: 1, blurRadius: 2, color: '#00000014' }] },
});
