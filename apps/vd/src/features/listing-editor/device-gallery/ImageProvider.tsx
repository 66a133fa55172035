import { Image } from '@tessel/image';
import type { ComponentProps } from 'react';

/** A picture of the gallery, which fills its place. */
export const ImageProvider = (props: ComponentProps<typeof Image>) => (
  <Image contentFit="cover" {...props} />
);
