export { Chart } from './Chart';
export { Plot } from './Plot';
export { useLinearGradient } from './useLinearGradient';
