import { useLocalize } from '@vd/shell/locale';
import { numberWithCommas } from '@vd/shell/utilities/numbers';
import { CreditAmount } from '../CreditAmount';
import type { CampaignReport } from '../stores/CampaignReport';
import { ReportCard, ReportFact } from './ReportCard';

/** What a campaign has brought and cost altogether. */
export function PerformanceDetail({ days }: Pick<CampaignReport, 'days'>) {
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id: `promote_listing.report.${id}` });
  const sum = (figure: 'appearances' | 'clicks' | 'cost') =>
    days.reduce((total, day) => total + Number(day[figure]), 0);
  return (
    <ReportCard>
      <ReportFact label={text('appearances')} value={numberWithCommas(sum('appearances'))} />
      <ReportFact label={text('clicks')} value={numberWithCommas(sum('clicks'))} />
      <ReportFact label={text('cost')} value={<CreditAmount amount={sum('cost')} />} />
    </ReportCard>
  );
}
