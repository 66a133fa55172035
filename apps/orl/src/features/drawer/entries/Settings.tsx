import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import type { DrawerNavigation } from '../openOutside';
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
