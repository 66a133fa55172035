export { IconDeskora, type IconDeskoraProps } from './IconDeskora';
