/*
 * Shows a picture fitted whole into the common box, and changes to the resting placeholder when
 * loading fails.
 */
import { Image } from '@vd/kit/image';
import { useState } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { PackedPicture } from './isPackedPicture';
import { PicturePlaceholder } from './PicturePlaceholder';
import { pictureBox } from './pictureBox';

interface RasterPictureProps {
  /** A web address, or a picture packed with the app. */
  source: string | PackedPicture;
  style?: StyleProp<ViewStyle & ImageStyle>;
}

export function RasterPicture({ source, style }: RasterPictureProps) {
  // Nothing sets this back, so another source needs another key, as EmptyStateRemoteImage gives
  // it; otherwise the failure would stay.
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return <PicturePlaceholder hasFailed style={style} />;
  return (
    <Image
      source={source}
      contentFit="contain"
      transition={300}
      onError={() => setFailed(true)}
      style={[pictureBox, style]}
    />
  );
}
