import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { Platform } from '@vd/base/theme/Platform';
import type { AppStore } from '@vd/domain/AppStore';

/** Asks for everything that the home screen shows. Resolves when all of it was answered, or not. */
export async function fetchHome(store: AppStore, isRefresh = false) {
  const { auth, profile, balanceCredit, leads, listingIssues, messages, outage, dashboard } = store;

  const fetchDashboard = async () => {
    await dashboard.fetchDashboard(isRefresh);
    // A count that fails is 0, which would hide what the agent has to see to.
    if (dashboard.fetchStatus.error) return;
    const widgets = Object.values(dashboard.data.widgets ?? {});
    const showsMessages = widgets.some(
      (widget) => Platform.Capitalize(widget?.layoutType ?? '') === 'MessageCounts',
    );
    await Promise.all([
      listingIssues.fetchAndUpdateListingIssues(),
      showsMessages && messages.fetchMessagesCount(),
    ]);
  };
  await Promise.all([
    fetchDashboard(),
    balanceCredit.getAvailableCredit(),
    Config.COUNTRY === Countries.Sg && balanceCredit.fetchCreditInfo(),
    leads.fetchLeadCount(),
    outage.fetchOutageComm(),
    profile.fetchProfile({ agentId: auth.agentId }),
  ]);
}
