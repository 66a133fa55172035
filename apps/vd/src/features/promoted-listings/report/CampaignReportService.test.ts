import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { campaignReportServiceOf } from './campaignReportServiceOf';

test('a campaign belongs to its listing, also where the service writes the id as a text', async () => {
  const reports = campaignReportServiceOf(await launchWithAgent());
  const body = [{ campaignId: 1, listingId: '24010001' }];
  sandbox.faults.order({ request: 'campaignReports', status: 200, body });
  await reports.fetchCampaigns(24010001);
  expect(reports.pastCampaignList).toEqual([{ campaignId: 1, listingId: 24010001 }]);
});
