import { editImage } from '@platform/image-editing';

type Facility = typeof import('./DrawingBoard');

/** A page draws without a place for it. */
export const DrawingBoard = () => null;

export const drawOver: Facility['drawOver'] = async (photo, svg, size) => {
  const canvas = document.createElement('canvas');
  canvas.width = size;
  canvas.height = size;
  for (const address of [photo, `data:image/svg+xml,${encodeURIComponent(svg)}`]) {
    const layer = new Image();
    layer.src = address;
    await layer.decode();
    canvas.getContext('2d')?.drawImage(layer, 0, 0, size, size);
  }
  return (await editImage(canvas.toDataURL())).uri;
};
