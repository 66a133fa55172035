export { CheckmarkSmallGreen } from './CheckmarkSmallGreen';
export { IconError } from './IconError';
export { IconSuccess } from './IconSuccess';
export { IconWarning } from './IconWarning';
