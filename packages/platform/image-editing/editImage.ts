import { named } from '@platform/files/named';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export interface ImageChanges {
  /** In pixels of the picture as it is. */
  crop?: { x: number; y: number; width: number; height: number };
  /** Degrees, clockwise. */
  rotate?: number;
  /** Pixels; a missing side follows from the other. */
  resize?: { width?: number; height?: number };
  /** Of the compression, 0 to 1. */
  quality?: number;
}

/** Makes a new JPEG of a picture: cropped, then turned, then brought to its size. */
export async function editImage(
  uri: string,
  { crop, rotate, resize, quality = 0.92 }: ImageChanges = {},
) {
  const context = ImageManipulator.manipulate(uri);
  if (crop) {
    const { x: originX, y: originY, width, height } = crop;
    context.crop({ originX, originY, width, height });
  }
  if (rotate) context.rotate(rotate);
  if (resize) context.resize(resize);
  const image = await context.renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { uri: named(saved.uri, 'photo.jpg'), width: saved.width, height: saved.height };
}

/** The pixels of a picture, as `crop` counts them. */
export async function imageSize(uri: string) {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  return { width, height };
}
