export { getSpinnerSize, type SpinnerSize } from './getSpinnerSize';
export { getSpinnerType, type SpinnerType } from './getSpinnerType';
export { Spinner, type SpinnerProps } from './Spinner';
