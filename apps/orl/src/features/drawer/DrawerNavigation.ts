import type { DrawerContentComponentProps } from '@react-navigation/drawer';

export type DrawerNavigation = DrawerContentComponentProps['navigation'];
