import { type Graphics, loadGraphics } from '@platform/drawing';
import type { SkCanvas, SkImage, SkSVG } from '@shopify/react-native-skia';
import { FrameType } from '../FrameType';
import { CALL_NOW_FRAME_SVG } from './callNowFrame';
import {
  isLocalUri,
  loadRasterImage,
  loadSvgFromString,
  resolveRasterImageUri,
  saveSkImageAsJpeg,
  snapshotToJpegFile,
} from './imageFiles';

export const FALLBACK_TEAL = '#009194';
export const FRAMED_PROFILE_MIME = 'image/jpeg';
export const FRAMED_PROFILE_FILENAME = 'agent-profile-framed.jpg';

const defaultSize = 512;
const ringWidth = 6;

interface Frame {
  callNowSvg?: SkSVG;
  /** The colour of a ring. */
  ring?: string;
}

/** The photo fills a circle; a ring lies inside its edge, the other frame over the whole square. */
function drawFramed(
  canvas: SkCanvas,
  { Skia, ClipOp, FilterMode, MipmapMode, PaintStyle }: Graphics,
  photo: SkImage,
  size: number,
  { callNowSvg, ring }: Frame,
) {
  const center = size / 2;
  const [width, height] = [photo.width(), photo.height()];
  const side = Math.min(width, height);
  const square = Skia.XYWHRect(0, 0, size, size);

  canvas.save();
  canvas.clipRRect(Skia.RRectXY(square, center, center), ClipOp.Intersect, true);
  canvas.drawImageRectOptions(
    photo,
    Skia.XYWHRect((width - side) / 2, (height - side) / 2, side, side),
    square,
    FilterMode.Linear,
    MipmapMode.Linear,
  );
  canvas.restore();

  if (ring) {
    const paint = Skia.Paint();
    paint.setAntiAlias(true);
    paint.setStyle(PaintStyle.Stroke);
    paint.setStrokeWidth(ringWidth);
    paint.setColor(Skia.Color(ring));
    canvas.drawCircle(center, center, center - ringWidth / 2, paint);
  }
  if (callNowSvg) {
    canvas.scale(size / callNowSvg.width(), size / callNowSvg.height());
    canvas.drawSvg(callNowSvg, callNowSvg.width(), callNowSvg.height());
  }
}

/** Makes a round JPEG of a photo with its frame, and a local copy of the photo as it was. */
export async function generateFramedImageFile(
  uri: string | undefined,
  frameType: FrameType,
  tealColor = FALLBACK_TEAL,
  size = defaultSize,
) {
  const graphics = await loadGraphics();
  const source = await resolveRasterImageUri(uri, size);
  const photo = await loadRasterImage(source);
  let callNowSvg: SkSVG | undefined;
  try {
    const originalUri = isLocalUri(source)
      ? source
      : await saveSkImageAsJpeg(photo, 'profile-original-');
    if (frameType === FrameType.CallNow) callNowSvg = await loadSvgFromString(CALL_NOW_FRAME_SVG);
    const frame = { callNowSvg, ring: frameType === FrameType.Teal ? tealColor : undefined };
    const framedUri = await snapshotToJpegFile(
      (canvas) => drawFramed(canvas, graphics, photo, size, frame),
      size,
    );
    return { framedUri, originalUri };
  } finally {
    photo.dispose();
    callNowSvg?.dispose();
  }
}
