export interface Widget {
  layoutId: string;
  /** Names the component. */
  layoutType: string;
  id?: string;
  title?: string;
  /** What the component shows. */
  data?: unknown;
}

/** Which widgets the home screen shows, in this order. Empty before the first fetch and after a logout. */
export interface DashboardData {
  layout?: string[];
  widgets?: Record<string, Widget | undefined>;
}

const banner = 'notificationSettingsBanner';
const widgets = { [banner]: { layoutId: banner, layoutType: banner } };

export const defaultDashboard: DashboardData = { layout: [banner], widgets };

/** Asks for notifications right above the subscription, on a dashboard that has one. */
export function withBanner(dashboard: DashboardData): DashboardData {
  const { layout } = dashboard;
  const place = layout?.indexOf('subscription');
  if (place === -1) return dashboard;
  return {
    ...dashboard,
    layout: layout?.flatMap((id, at) => (at === place ? [banner, id] : [id])) ?? [banner],
    widgets: { ...dashboard.widgets, ...widgets },
  };
}
