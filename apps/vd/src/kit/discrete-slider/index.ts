export { DiscreteSlider, type DiscreteSliderProps } from './DiscreteSlider';
export { DEFAULT_PROPS, type SliderProps, TOUCH_DIMENSIONS } from './defaultProps';
export { Slider } from './Slider';
