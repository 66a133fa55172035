import { Label } from '@vd/kit/label';
import { ListingStatusCodes } from '@vd/shell/constants/listingCodes';
import { useLocalize } from '@vd/shell/locale';
import type { Suggestion } from '../stores';

/** Whether the listing can be found on the portal now. */
export function Pill({ item }: { item: Pick<Suggestion, 'statusCode'> }) {
  const { formatMessage } = useLocalize();
  const isActive = item.statusCode === ListingStatusCodes.Active;
  const status = isActive ? 'active' : 'inactive';
  return (
    <Label
      type="secondary"
      bg={isActive ? 'green' : 'grey'}
      text={formatMessage({ id: `lead.search.listing_status.${status}` })}
    />
  );
}
