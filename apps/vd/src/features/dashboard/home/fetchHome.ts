import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import type { AppStore } from '@vd/state/AppStore';

/** Asks for everything that the home screen shows. Resolves when all of it was answered, or not. */
export async function fetchHome(store: AppStore, isRefresh = false) {
  const { auth, profile, balanceCredit, leads, listingIssues, outage, dashboard } = store;
  await Promise.all([
    dashboard.fetchDashboard(isRefresh),
    balanceCredit.getAvailableCredit(),
    Config.COUNTRY === Countries.Sg && balanceCredit.fetchCreditInfo(),
    leads.fetchLeadCount(),
    listingIssues.fetchAndUpdateListingIssues(),
    outage.fetchOutageComm(),
    profile.fetchProfile({ agentId: auth.agentId }),
  ]);
}
