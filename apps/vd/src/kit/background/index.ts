export { Background, type BackgroundProps } from './Background';
export { gradientLine } from './gradientLine';
