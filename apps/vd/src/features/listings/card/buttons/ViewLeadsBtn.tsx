import { IconChevronRight } from '@vd/artwork/controls/IconChevronRight';
import { Text } from '@vd/kit/text';
import { LEADS } from '@vd/shell/constants/routes';
import { useAnalytics } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { LISTING_VIEW_LEADS_CLICK } from '../../events';
import { useCardStyles } from '../styles';
import { CardButton } from './CardButton';

export interface ViewLeadsBtnProps {
  listingId: number;
  totalLeads?: number;
  unreadLeads?: number;
}

/** Leads to who has enquired about the listing. */
export function ViewLeadsBtn({ listingId, totalLeads = 1, unreadLeads = 1 }: ViewLeadsBtnProps) {
  const { leadManagementAnalytics } = useAnalytics();
  const { formatMessage } = useLocalize();
  const { leadsButton } = useCardStyles();

  const open = () => {
    leadManagementAnalytics.sendAnalytics(LISTING_VIEW_LEADS_CLICK, {
      eventData: {
        ViewOriginPageType: 'My Listings Page',
        has_listing_unread_leads: unreadLeads !== 0,
        listing_total_leads: totalLeads,
        listing_unread_leads: unreadLeads,
        listing_id: `${listingId}`,
      },
    });
    NavigationService.navigate(LEADS, { listingId, timestamp: Date.now() });
  };

  const unread = localeSingularOrMultiple('listings.unread_lead', unreadLeads);
  return (
    <CardButton id="view-leads-button" onPress={open}>
      <Text
        type={Text.types.CaptionSmall}
        numberOfLines={1}
        style={[leadsButton.title, unreadLeads > 0 && leadsButton.unreadTitle]}
      >
        {unreadLeads > 0
          ? `${unreadLeads} ${formatMessage({ id: unread })}`
          : formatMessage({ id: 'listings.view_leads' })}
      </Text>
      <IconChevronRight />
    </CardButton>
  );
}
