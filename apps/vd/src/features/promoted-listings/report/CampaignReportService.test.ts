import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { campaignReportServiceOf } from './campaignReportServiceOf';

test('a report has its form, however the service writes it, and on the first day no days', async () => {
  const reports = campaignReportServiceOf(await launchWithAgent());
  const [first, second] = [{ dateTime: '2026-03-05', cost: '4.5' }, { dateTime: '2026-03-06' }];
  const campaign = { campaignId: 1, listingId: '24010001', budgetValue: '5.00', cpm: 5 };
  const body = [campaign, { ...campaign, days: null }, { ...campaign, days: [first, second] }];
  sandbox.faults.order({ request: 'campaignReports', status: 200, body });
  await reports.fetchCampaigns(24010001);

  const read = { campaignId: 1, listingId: 24010001, budgetValue: 5, cpm: 5 };
  const nothing = { appearances: 0, clicks: 0, cost: 0 };
  expect(reports.pastCampaignList).toMatchObject([
    { ...read, days: [] },
    { ...read, days: [] },
    {
      ...read,
      days: [
        { ...nothing, ...first, cost: 4.5 },
        { ...nothing, ...second },
      ],
    },
  ]);
});
