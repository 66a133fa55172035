export { Button, type ButtonProps } from './Button';
export { ButtonSize, ButtonType } from './ButtonType';
