import { Config } from '@core/env';
import { AgentScope } from '@core/lifecycle';
import { ListingTypeCodes } from '@vd/base/constants/listingCodes';
import { Countries } from '@vd/base/constants/markets';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { usePromotions } from '@vd/domain/campaigns/usePromotions';
import { settling } from '@vd/domain/requests/performOnce';
import { useStore } from '@vd/domain/useStore';
import { isCrossListedListing } from '../facts/CardListing';
import { getTitleWithPrice } from '../facts/getTitleWithPrice';
import type { CardContext } from './CardContext';

const endOf = ({ typeCode }: CardContext['item']) =>
  typeCode === ListingTypeCodes.Rent ? 'rented' : 'sold';

/** Takes a listing off the portal, or out of the list for good. */
export function useEnding({ refreshListing }: { refreshListing: () => void }) {
  const { listings } = useStore();
  const promotions = usePromotions();
  const alertDialog = useAlertDialog();
  const { formatMessage } = useLocalize();
  const { tell, tellFailure } = useOutcomes();

  const confirm = (
    { item, headerTitle }: CardContext,
    title: string,
    description: string,
    action: string,
    onPress: () => void,
  ) =>
    alertDialog.show({
      title: formatMessage({ id: title }),
      description,
      subDescription: getTitleWithPrice(headerTitle, item),
      buttons: [
        { text: formatMessage({ id: 'listing.card.deactivate.cancel' }) },
        { text: formatMessage({ id: action }), onPress },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });

  /** What it means to take the listing off this portal. It may have to be taken off another one, too. */
  const consequencesOf = (
    item: CardContext['item'],
    id = 'listings.deactivate_confirmation_title',
  ) =>
    isCrossListedListing(item)
      ? `${formatMessage({ id })} ${formatMessage({ id: 'listings.deactivate_elsewhere_singular' })}`
      : formatMessage({ id });

  const refreshOnceSettled = () => {
    const isSameAgent = AgentScope.watch();
    setTimeout(() => isSameAgent() && refreshListing(), settling.time);
  };

  const deactivateListing = (card: CardContext) => {
    const { item, headerTitle, setListCardExpanded } = card;
    const isPromoted = promotions.isActivePromotedListing(item.id);
    const deactivate = () =>
      listings.deactivateListing(
        { listing: item },
        () => {
          refreshOnceSettled();
          setListCardExpanded(false);
          tell(
            formatMessage({ id: 'listings.success_deactivated' }, { listingTitle: headerTitle }),
          );
        },
        tellFailure,
      );

    if (Config.COUNTRY === Countries.Th) {
      deactivate();
      return;
    }
    confirm(
      card,
      'listing.card.deactivate.confirm',
      consequencesOf(item, isPromoted ? 'promote_listing.deactivate.confirmation.desc' : undefined),
      'listings.deactivate',
      deactivate,
    );
  };

  const deleteListing = ({ item, setListCardExpanded }: CardContext) =>
    listings.deleteListing(
      item,
      () => {
        setListCardExpanded(false);
        tell(formatMessage({ id: 'listings.removed_successfully' }));
      },
      (words, reason = 'listings.error.removed') => tellFailure(words, reason),
    );

  const markListingAsSold = ({ item, headerTitle }: CardContext) =>
    listings.markListingAsCompleted(
      { listing: item },
      () => {
        refreshOnceSettled();
        const id = `listings.success_${endOf(item)}`;
        tell(formatMessage({ id }, { listingTitle: headerTitle }));
      },
      tellFailure,
    );

  return {
    deactivateListing,
    deleteListing,
    markListingAsSold,
    handleDeleteButton: (card: CardContext) =>
      confirm(
        card,
        'listings.confirm_remove_title',
        formatMessage({ id: 'listings.confirm_remove_description' }),
        'common.removed',
        () => deleteListing(card),
      ),
    /** Cannot be taken back: the listing goes off the portal. */
    handleMarkSoldPress: (card: CardContext) =>
      confirm(
        card,
        `listings.confirm_${endOf(card.item)}_title`,
        consequencesOf(card.item),
        `listings.confirm_${endOf(card.item)}`,
        () => markListingAsSold(card),
      ),
  };
}
