export { Carousel, type CarouselProps } from './Carousel';
export { ArrowButtonType } from './constants';
