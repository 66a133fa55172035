export { Background, type BackgroundProps } from './Background';
