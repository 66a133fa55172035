import { links } from '@platform/links';
import type { DrawerContentComponentProps } from '@react-navigation/drawer';

export type DrawerNavigation = DrawerContentComponentProps['navigation'];

/** Opens a page outside the app. The drawer stays open when the phone cannot. */
export async function openOutside(address: string, navigation: DrawerNavigation) {
  const isOpened = await links.open(address);
  if (isOpened) navigation.closeDrawer();
  return isOpened;
}
