import { Image as TesselImage } from '@tessel/image';
import { type ComponentProps, memo } from 'react';

export interface ImageProps extends Omit<ComponentProps<typeof TesselImage>, 'id'> {
  id?: string | number;
}

/** A picture. In a cell that is used again, the one before is gone at once. */
export const Image = memo(({ source, id, contentFit = 'cover', ...image }: ImageProps) => (
  <TesselImage
    source={typeof source === 'string' ? { uri: source } : source}
    contentFit={contentFit}
    testID={`test-${id}`}
    recyclingKey={id === undefined ? undefined : `img-${id}`}
    {...image}
  />
));
Image.displayName = 'Image';
