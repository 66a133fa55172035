export { StackHeader, type StackHeaderProps } from './StackHeader';
