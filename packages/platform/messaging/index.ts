export { type ContentCard, messaging } from './messaging';
