import { cloneElement, isValidElement, type ReactElement } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isPackedPicture, type PackedPicture } from './isPackedPicture';
import { PicturePlaceholder } from './PicturePlaceholder';
import { pictureBox } from './pictureBox';
import { RasterPicture } from './RasterPicture';
import { RemoteSvg } from './RemoteSvg';

/** A ready drawing, a picture packed with the app, or a web address. */
export type PictureSource = ReactElement<object> | PackedPicture | string | null;

export interface EmptyStateRemoteImageProps {
  source?: PictureSource;
  style?: StyleProp<ViewStyle & ImageStyle>;
}

/** Draws a picture, or rests in its place when there is none to draw. A new source starts anew. */
export function EmptyStateRemoteImage({ source, style }: EmptyStateRemoteImageProps) {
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
