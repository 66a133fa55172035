import { useAlertDialog, useAnalytics, useGlobalSnackbar, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import type { CardContext } from '../card/CardContext';
import { usePromotions } from '../card/promotions/usePromotions';
import { LISTING_MANGEMENT_SEGMENT_LABELS } from '../events';
import { AvailabilityActionTypes } from '../model';
import { getAgentActionLabel } from './getOptionList';
import { getPayloadForListingTransparencyEvent } from './getPayloadForListingTransparencyEvent';

const { SUBMIT_UPDATE_AVAILABILITY_STATUS, CONFIRM_UPDATE_AVAILABILITY_STATUS } =
  LISTING_MANGEMENT_SEGMENT_LABELS;

/** Tells the service what the agent says of a listing, once the agent has confirmed it. */
export function useAvailabilityUpdate(
  { item, headerTitle, listingPosition, isListCardExpanded }: CardContext,
  /** Where the agent began. */
  location: string,
) {
  const { listings, auth } = useStore();
  const promotions = usePromotions();
  const alertDialog = useAlertDialog();
  const snackbar = useGlobalSnackbar();
  const { listingTransparencyEvent } = useAnalytics();
  const { formatMessage } = useLocalize();

  return (option: AvailabilityActionTypes) => {
    const label = formatMessage({ id: getAgentActionLabel(option, item.typeCode) });
    const status = label.toLowerCase();
    const report = (step: string) =>
      listingTransparencyEvent.sendAnalytics(
        getPayloadForListingTransparencyEvent({
          location,
          listingPosition,
          updatedAvailability: label,
          agentId: auth.data?.user?.id,
          listingId: item.id,
          reportType: item.promptInfo?.type,
        }),
        step,
      );

    const update = () =>
      listings.updateAvailabilityStatus(
        item.id,
        option,
        isListCardExpanded,
        () => {
          // An open card is not moved by the list; it only shows its new state.
          if (isListCardExpanded) listings.updateListingAfterRepost(listings.postActionListingId);
          report(CONFIRM_UPDATE_AVAILABILITY_STATUS);
          const id = `listing_availability_status.agent-action.option.${option}.confirm.success`;
          snackbar.show({ message: formatMessage({ id }, { status }) });
        },
        () =>
          snackbar.show({
            message: formatMessage({
              id: 'listing_availability_status.agent-action.option.confirm.error',
            }),
          }),
      );

    const isPromotionEnding =
      option === AvailabilityActionTypes.Completed && promotions.isActivePromotedListing(item.id);
    const question = 'listing_availability_status.agent-action.confirm.sub-title';
    report(SUBMIT_UPDATE_AVAILABILITY_STATUS);
    alertDialog.show({
      title: formatMessage({ id: 'listing_availability_status.agent-action.confirm.title' }),
      description: formatMessage(
        { id: isPromotionEnding ? `${question}_with_promoted_listing_warning` : question },
        { listingId: item.id, listingTitle: headerTitle, status, action: status },
      ),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.confirm' }), onPress: update },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });
  };
}
