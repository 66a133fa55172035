export { cloneIcon } from './cloneIcon';
export { Icon, type IconProps } from './Icon';
