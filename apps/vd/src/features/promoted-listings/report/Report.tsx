import type { ComponentProps } from 'react';
import { CampaignDetail } from './CampaignDetail';
import { PerformanceDetail } from './PerformanceDetail';
import { ReportGraph } from './ReportGraph';
import { TotalUsedAmount } from './TotalUsedAmount';

/** All that there is to say of a campaign. */
export const Report = (graph: ComponentProps<typeof ReportGraph>) => (
  <>
    <ReportGraph {...graph} />
    <PerformanceDetail days={graph.report.days} />
    <CampaignDetail report={graph.report} />
    <TotalUsedAmount costData={graph.report.days} />
  </>
);
