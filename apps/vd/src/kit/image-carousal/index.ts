export { ImageCarousal, type ImageCarousalProps } from './ImageCarousal';
