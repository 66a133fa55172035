export interface Size {
  width: number;
  height: number;
}
export interface Rectangle extends Size {
  x: number;
  y: number;
}
/** A point P of the area is shown at (P + translation - centre) * scale + centre. */
export interface Zoom {
  scale: number;
  translateX: number;
  translateY: number;
}

const clamp = (value: number, max: number) => Math.max(0, Math.min(value, max));

/** The largest rectangle of a ratio in the middle of an area. */
export function centred({ width, height }: Size, ratio: number, margin = 0): Rectangle {
  const fitting = Math.max(0, Math.min(width - 2 * margin, (height - 2 * margin) * ratio));
  const size = { width: fitting, height: fitting / ratio };
  return { ...size, x: (width - size.width) / 2, y: (height - size.height) / 2 };
}

/** The smallest scale at which the picture fills the frame. */
export const fillingScale = (frame: Size, fitted: Size) =>
  Math.max(frame.width / fitted.width, frame.height / fitted.height);

/** The pixels of the image that the frame shows. */
export function cropRectangle(
  frame: Rectangle,
  display: Size,
  fitted: Rectangle,
  { scale, translateX, translateY }: Zoom,
  image: Size,
): Rectangle {
  const [centreX, centreY] = [display.width / 2, display.height / 2];
  const [width, height] = [frame.width / scale, frame.height / scale];
  const x = (frame.x - centreX) / scale + centreX - translateX - fitted.x;
  const y = (frame.y - centreY) / scale + centreY - translateY - fitted.y;
  const [left, top] = [clamp(x, fitted.width - width), clamp(y, fitted.height - height)];
  const [scaleX, scaleY] = [image.width / fitted.width, image.height / fitted.height];
  return {
    x: Math.round(left * scaleX),
    y: Math.round(top * scaleY),
    width: Math.round(Math.min(width, fitted.width - left) * scaleX),
    height: Math.round(Math.min(height, fitted.height - top) * scaleY),
  };
}
