import { useLocalize } from '@vd/shell/locale';
import { getSharedPreferenceAttributes, type Lead, LeadIntent } from '../../model';
import { InsightPreferenceMap } from './InsightPreferenceMap';
import { InsightSection } from './InsightSection';

/** Who asks about a listing gives no reason: the listing tells it. */
const intentOf = ({ reasonForContact, listingDetails }: Lead) =>
  reasonForContact ?? (listingDetails?.typeCode === 'RENT' ? LeadIntent.Rent : LeadIntent.Buy);

/** What the enquirer has told. */
export function LeadPreferences({ lead }: { lead: Lead }) {
  const { formatMessage } = useLocalize();
  const told = lead.consumerSharedPreferences ?? {};
  // The service may name a reason that this version of the app does not know.
  const keys = InsightPreferenceMap[intentOf(lead)] ?? InsightPreferenceMap.OTHER;
  return (
    <InsightSection
      sectionTitle={formatMessage({ id: 'lead.details.preferences' })}
      renderData={keys.flatMap(
        (key) => getSharedPreferenceAttributes(key, told, formatMessage) ?? [],
      )}
    />
  );
}
