import { SelectionType } from '@vd/base/constants/listingCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { usePromotions } from '@vd/domain/campaigns/usePromotions';
import { isCrossListedListing } from '@vd/domain/listing/facts/CardListing';
import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useBulkEvents } from '@vd/domain/listing/selection/useBulkEvents';
import { useSelectedListings } from '@vd/domain/listing/selection/useSelectedListings';
import { useStore } from '@vd/domain/useStore';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { Text } from '@vd/kit/text/Text';
import {
  BULK_ACTION_CONFIRM_DEACTIVATE,
  BULK_ACTION_FAILURE_DEACTIVATE,
  BULK_ACTION_INITIATE_DEACTIVATE,
  BULK_ACTION_SUCCESSFUL_DEACTIVATE,
} from '../../events';

/** With fewer listings than these left, the list is read again. */
const fewListings = 10;

/** Takes the selected listings off the portal: those, and only those, that the agent was told of. */
export function useBulkDeactivation(onRefresh: () => void) {
  const { listings } = useStore();
  const findSelected = useSelectedListings();
  const promotions = usePromotions();
  const sendEvent = useBulkEvents();
  const dialog = useAlertDialog();
  const { tell, tellFailure } = useOutcomes();
  const { formatMessage } = useLocalize();
  const { multiselect } = useTheme();

  function deactivate(selected: ManagedListing[]) {
    const listingIds = selected.map(({ id }) => id);
    sendEvent(BULK_ACTION_CONFIRM_DEACTIVATE, { listingIds });
    listings.deactivateListing(
      { listing: selected, origin: getOrigin(listings, '', 'bulk') },
      () => {
        sendEvent(BULK_ACTION_SUCCESSFUL_DEACTIVATE, { listingIds });
        listings.disableMultiselectMode();
        const amount = listingIds.length;
        const done = localeSingularOrMultiple('listings.deactivated_successfully', amount);
        tell(formatMessage({ id: done }, { amount }));
        // By then the store has taken them out.
        setTimeout(() => {
          const left = listings.getDataSource(false, false).length;
          if (left < fewListings && left < listings.dataTotal) onRefresh();
        });
      },
      (_, reason) => {
        sendEvent(BULK_ACTION_FAILURE_DEACTIVATE, { listingIds });
        tellFailure(undefined, reason);
      },
    );
  }

  return async function handleMultiselectDeactivatePress() {
    const isAll = listings.selected.type === SelectionType.AllSelect;
    const selected = await findSelected();
    if (!selected) return tellFailure();
    const amount = selected.length;
    if (amount === 0) return;

    sendEvent(
      BULK_ACTION_INITIATE_DEACTIVATE,
      isAll ? { numberOfListings: amount } : { listingIds: selected.map(({ id }) => id) },
    );
    const isAnyPromoted = selected.some(({ id }) => promotions.isActivePromotedListing(id));
    const question = localeSingularOrMultiple(
      'listings.deactivate_confirmation_description',
      amount,
    );
    const elsewhere = localeSingularOrMultiple('listings.deactivate_elsewhere', amount);
    dialog.show({
      title: formatMessage({ id: 'listings.deactivate_listings' }),
      description: () => (
        <>
          {isAnyPromoted && (
            <Text type={Text.types.ParaRegular1} style={multiselect.promotionNote}>
              {formatMessage({ id: 'promote_listing.bulk.deactivate.confirmation.desc' })}
            </Text>
          )}
          <Text
            type={Text.types.ParaRegular1}
            isParsedText
            parsedTextProps={{
              parse: [{ ...boldMarkup(multiselect.boldText), pattern: /<b>.*<\/b>/ }],
            }}
          >
            {formatMessage({ id: question }, { amount })}
            {selected.some(isCrossListedListing) && ` ${formatMessage({ id: elsewhere })}`}
          </Text>
        </>
      ),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.ok' }), onPress: () => deactivate(selected) },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });
  };
}
