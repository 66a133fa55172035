/*
 * Shows a single photo tile with an inline picture and a delete button that does nothing.
 */
import { PropertyPhoto } from './PropertyPhoto';

const photo = {
  V550: 'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="teal"/></svg>',
};

export const Tile = () => <PropertyPhoto photo={photo} onDeletePress={() => undefined} />;
