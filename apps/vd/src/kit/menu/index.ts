export { menuContext } from '@vd/shell/providers/contexts/menuContext';
export { MenuItem, type MenuItemProps } from './MenuItem';
export { MenuProvider } from './MenuProvider';
