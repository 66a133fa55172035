import { Image as PlatformImage } from '@tessel/image';
import { injectViewId } from '@vd/kit/injectViewId';
import type { ComponentProps } from 'react';

export interface ImageProps extends Omit<ComponentProps<typeof PlatformImage>, 'resizeMode'> {
  id?: string;
}

/** A picture of the app, or one at a web address. */
export const Image = ({ id, source, contentFit = 'cover', ...image }: ImageProps) => (
  <PlatformImage
    {...injectViewId(id)}
    source={typeof source === 'string' ? { uri: source } : source}
    contentFit={contentFit}
    {...image}
  />
);
