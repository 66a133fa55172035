import { inspect } from 'node:util';
import { receiveLead } from '../../../../sandbox/data/leads';
import { listingsOf } from '../../../../sandbox/data/listings';
import { launchWithAgent, sandbox } from './testing/sandbox';

test('after a logout the stores hold nothing of the agent', async () => {
  const store = await launchWithAgent();
  const { accessToken = '' } = store.auth.data ?? {};
  const { id = 0 } = listingsOf(sandbox.world)[0] ?? {};
  store.agent.searchText = 'Mei Lin';
  const { leadId } = receiveLead(sandbox.world);
  await Promise.all([
    store.features.fetchFeatures(),
    store.profile.fetchRewards(),
    store.profile.fetchAccountDetails(),
    store.balanceCredit.getAvailableCredit(),
    store.balanceCredit.fetchCreditInfo(),
    store.agentProfile.fetchAgentProfile(),
    store.dashboard.fetchDashboard(),
    store.messages.fetchMessagesCount(),
    store.subscriptions.getSubscripion(),
    store.adProducts.validateAdProduct(id, 'zippon'),
    store.adProductDetails.fetchAdProductDetail(id, 'zippon'),
    store.agent.getAgents({ pageNumber: 1 }),
    store.listings.fetchListing({ fetchNew: true }),
    store.listings.fetchListingRank(id),
    store.leads.fetchLeads(),
    store.leadsDetailService.fetchLeadDetail({ leadId }),
    store.labelsService.fetchLabels(),
    store.agency.getchAgencyList(
      () => {},
      () => {},
    ),
  ]);
  expect(sandbox.requests.filter(({ status }) => status !== 200)).toEqual([]);
  const traces = () => {
    const all = inspect(store, { depth: 12, getters: true });
    const words = [
      'Mei Lin',
      '1001',
      accessToken,
      'Daniel Koh',
      'GOLD',
      'subscription:',
      "productType: 'zippon'",
      'WEEKLY',
      'Parkway Crest',
      'lastUpdated:',
      leadId,
      'Appointment',
    ];
    return words.filter((word) => all.includes(word));
  };
  expect(traces()).toHaveLength(12);

  store.clearStore();

  expect(traces()).toEqual([]);
  expect([store.balanceCredit.data, store.messages.messagesData.inbox]).toEqual([0, 0]);
});
