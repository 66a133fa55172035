import type { IconName } from '@orl/kit/icon/glyphs';
import { Icon } from '@orl/kit/icon/Icon';

export interface TabLook {
  focused: boolean;
  color: string;
}

const tabIcon =
  (filled: IconName, outlined: IconName) =>
  ({ focused, color }: TabLook) => (
    <Icon iconName={focused ? filled : outlined} style={{ fontSize: 24, color }} />
  );

export const DashboardTabBarIcon = tabIcon('dashboard', 'dashboard_outline');
export const ListingsGlyph = tabIcon('list', 'list_outline');
export const NotificationTabBarIcon = tabIcon('notification', 'notification_outline');
export const LeadsTabBarIcon = tabIcon('lead', 'lead_outline');
