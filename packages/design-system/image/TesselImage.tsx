import { useMemo } from 'react';
import { Image, type ImageProps } from './Image';
import { injectUserAgent } from './injectUserAgent';

/** The image that screens use: every request for a picture carries the app's user agent. */
export function TesselImage({ src, fallback, ...image }: ImageProps) {
  // A source that stays the same object keeps a fallback on show.
  const source = useMemo(() => injectUserAgent(src), [src]);
  const other = useMemo(() => injectUserAgent(fallback), [fallback]);
  return <Image {...image} src={source} fallback={other} />;
}
