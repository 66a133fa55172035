import type { ImageProps } from '@vd/kit/Image';

// Packaged pictures and videos, as the players take them.

/** One listing stands out on the map. */
export const madiaMap: number = require('./madia-map.mp4');
/** One listing rises above the others. */
export const mediaZippon: number = require('./media-zippon.mp4');

export const regularMap: ImageProps['source'] = require('./regular-map.jpg');
export const regularList: ImageProps['source'] = require('./regular-list.jpg');
