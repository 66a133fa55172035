import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import {
  getBedsBathInsight,
  getLookingForInsight,
  getNoOfRecentlyContactedInsight,
  type Lead,
} from '../../model';
import { InsightSection } from './InsightSection';

/** What the portal has noticed of the enquirer. */
export function LeadInsights({ lead: { leadInsights = {} } }: { lead: Lead }) {
  const { formatMessage } = useLocalize();
  const { prefPropType1, prefDistrictName1, prefConfig1, recentAgentContacts } = leadInsights;
  const rows = [
    prefPropType1 || prefDistrictName1
      ? getLookingForInsight(leadInsights, formatMessage)
      : undefined,
    prefConfig1 ? getBedsBathInsight(leadInsights, formatMessage) : undefined,
    recentAgentContacts
      ? getNoOfRecentlyContactedInsight(leadInsights, formatMessage, localeSingularOrMultiple)
      : undefined,
  ];
  return (
    <InsightSection
      sectionTitle={formatMessage({ id: 'lead.details.insights' })}
      renderData={rows}
      showEmptyComponent={!rows.some(Boolean)}
    />
  );
}
