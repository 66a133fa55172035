export { ItemMenu, type ItemMenuProps } from './ItemMenu';
