import { RouteNames } from '@orl/shell/navigation/routeNames';
import { t } from '@orl/shell/texts';
import type { DrawerNavigation } from '../DrawerNavigation';
import { DrawerGroup } from './DrawerGroup';
import { SubDrawerItem } from './SubDrawerItem';

export const Settings = ({ navigation }: { navigation: DrawerNavigation }) => (
  <DrawerGroup title={t('settings')} icon="setting">
    <SubDrawerItem
      title={t('notifications')}
      withoutIcon
      onPress={() => navigation.jumpTo(RouteNames.NotificationsSettingsRouteName)}
    />
  </DrawerGroup>
);
