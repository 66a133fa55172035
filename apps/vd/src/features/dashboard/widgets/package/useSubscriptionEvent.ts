import { useAnalytics, useStore } from '@vd/shell/hooks';
import {
  DASHBOARD_CLICK_BUY_MORE_CREDIT,
  DASHBOARD_CLICK_RENEW_ACCOUNT,
  DASHBOARD_CLICK_TOTAL_CREDIT,
  DASHBOARD_CLICK_UPGRADE_PACKAGE,
} from '../../events';

type Rule = [test: (cta: string) => boolean, event: string, widget: 'Credits' | 'Package'];

const rules: Rule[] = [
  [(cta) => cta.includes('/reports/ad-credits'), DASHBOARD_CLICK_TOTAL_CREDIT, 'Credits'],
  [(cta) => cta === '/upgrade' || cta === '/upsell', DASHBOARD_CLICK_UPGRADE_PACKAGE, 'Package'],
  [(cta) => cta.includes('/accountmanagers'), DASHBOARD_CLICK_BUY_MORE_CREDIT, 'Credits'],
  [(cta) => cta.includes('/renewal'), DASHBOARD_CLICK_RENEW_ACCOUNT, 'Package'],
];

/** Tells analytics which way to the billing pages the agent took. */
export function useSubscriptionEvent() {
  const { balanceCredit, profile } = useStore();
  const { dashboardAnalytics } = useAnalytics();

  return (cta: string) => {
    const { webUser } = profile.profileData;
    const rule = rules.find(([test]) => test(cta));
    if (!rule || !webUser) return;
    const [, event, Widget] = rule;
    const details =
      Widget === 'Credits'
        ? { Widget, RemainingCredits: balanceCredit.data }
        : { Widget, AccountType: webUser.accountRule?.code };
    dashboardAnalytics.sendAnalytics(event, { eventPayLoad: JSON.stringify(details) });
  };
}
