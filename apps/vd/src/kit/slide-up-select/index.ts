export { type SlideUpOption, SlideUpSelect, type SlideUpSelectProps } from './SlideUpSelect';
