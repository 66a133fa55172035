import { EmptyState as Drawing, type EmptyStateProps as DrawingProps } from '@tessel/empty-state';
import { withStaticProperties } from '@tessel/theme';
import { Image } from '@vd/kit/Image';
import { cloneElement, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { EmptyStateImage } from './EmptyStateImage';
import { isPackedPicture, type PackedPicture } from './isPackedPicture';
import { PicturePlaceholder } from './PicturePlaceholder';
import { pictureBox } from './pictureBox';
import { RemoteSvg } from './RemoteSvg';

export interface EmptyStateProps extends ViewProps, Pick<DrawingProps, 'titleProps'> {
  imageSource?: PictureSource;
  title?: string;
  /** A text, in which a part may be pressed. */
  body?: ReactNode;
  /** Shown in place of the picture. */
  children?: ReactNode;
}

export const EmptyStateComponent = ({
  imageSource,
  children,
  testID = 'tessel-empty-state',
  ...view
}: EmptyStateProps) => (
  <Drawing
    testID={testID}
    picture={children ?? <EmptyStateRemoteImage source={imageSource} />}
    {...view}
  />
);

/** Stands where there is nothing to show, and says why. */
export const EmptyState = withStaticProperties(EmptyStateComponent, { Image: EmptyStateImage });

/** A ready drawing, a picture packed with the app, or a web address. */
type PictureSource = ReactElement<object> | PackedPicture | string | null;

interface EmptyStateRemoteImageProps {
  source?: PictureSource;
  style?: StyleProp<ViewStyle & ImageStyle>;
}

/** Draws a picture, or rests in its place when there is none to draw. A new source starts anew. */
function EmptyStateRemoteImage({ source, style }: EmptyStateRemoteImageProps) {
  if (isValidElement(source)) {
    return cloneElement(source, { ...pictureBox, ...StyleSheet.flatten(style) });
  }
  if (isPackedPicture(source)) {
    return <RasterPicture key={`local-${JSON.stringify(source)}`} source={source} style={style} />;
  }
  if (typeof source === 'string' && source.trim()) {
    return source.toLowerCase().endsWith('.svg') ? (
      <RemoteSvg key={source} address={source} style={style} />
    ) : (
      <RasterPicture key={source} source={source} style={style} />
    );
  }
  return <PicturePlaceholder hasFailed style={style} />;
}

interface RasterPictureProps {
  /** A web address, or a picture packed with the app. */
  source: string | PackedPicture;
  style?: StyleProp<ViewStyle & ImageStyle>;
}

function RasterPicture({ source, style }: RasterPictureProps) {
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
