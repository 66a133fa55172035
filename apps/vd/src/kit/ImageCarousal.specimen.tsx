import { ImageCarousal } from '@vd/kit/ImageCarousal';

const picture = (color: string) =>
  `data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" width="200" height="140" viewBox="0 0 9 6"><rect width="9" height="6" fill="${color}"/></svg>`;

export const Several = () => <ImageCarousal media={[picture('teal'), picture('orange')]} />;
export const One = () => <ImageCarousal media={[picture('teal')]} />;
