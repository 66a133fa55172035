import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { Lead } from '@vd/domain/lead/Lead';
import { LeadIntent } from '@vd/domain/lead/leadCodes';
import { DetailsCard } from '../DetailsCard';
import { type EnquirerPreference, getSharedPreferenceAttributes } from './enquirerPreferences';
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
      renderData={keys
        // It stands above all else.
        .filter((key) => key !== 'Message')
        .flatMap((key) => getSharedPreferenceAttributes(key, told, formatMessage) ?? [])}
    />
  );
}

/** What the enquirer asks. */
export function LeadMessage({ lead: { consumerSharedPreferences: told = {} } }: { lead: Lead }) {
  const { formatMessage } = useLocalize();
  const message = getSharedPreferenceAttributes('Message', told, formatMessage);
  return (
    message && (
      <DetailsCard>
        <Text typography="body/xxs" color="text/active/secondary">
          {message.title}
        </Text>
        <Text typography="body/s" selectable>
          {message.description}
        </Text>
      </DetailsCard>
    )
  );
}

const ofBuyers: EnquirerPreference[] = [
  'PurchaseTime',
  'Purpose',
  'Nationality',
  'PassType',
  'ExistingProperty',
  'PreApprovedLoan',
  'Budget',
  'Message',
];

const ofTenants: EnquirerPreference[] = [
  'MoveInDate',
  'LeaseTerm',
  'Nationality',
  'PassType',
  'TenantType',
  'NumberOfOccupants',
  'Pets',
  'Occupation',
  'FurnishingPreference',
  'Budget',
  'Message',
];

const ofSellers: EnquirerPreference[] = [
  'Address',
  'PropertyType',
  'Nationality',
  'PassType',
  'PropertySize',
  'PropertyAge',
  'SellDate',
  'SellPrice',
  'Negotiable',
  'Message',
];

/** What matters of an enquirer, in this order, by what they have in mind. */
const InsightPreferenceMap: Record<LeadIntent, readonly EnquirerPreference[]> = {
  BUY: ofBuyers,
  RENT: ofTenants,
  LEASE: ofTenants,
  LET: ofTenants,
  OTHER: ofTenants,
  SELL: ofSellers,
};
