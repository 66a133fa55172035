import { PROMOTED_LISTING_ACTIVE_CAMPAIGN } from '@vd/shell/constants/routes';
import { useAlertDialog, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { promotedListingServiceOf } from '../stores/promotedListingServiceOf';
import { useCampaignOrder } from '../useCampaignOrder';

interface Options extends Pick<OptionsContext, 'navigation'> {
  listingId: number;
  /** The running campaign. */
  campaignId?: number;
}

/** Asks the agent whether to change the running campaign, and starts it anew. */
export function useRestartCampaign({ navigation, listingId, campaignId }: Options) {
  const { editCampaign } = promotedListingServiceOf(useStore());
  const order = useCampaignOrder({ navigation });
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();
  const text = (id: string) => formatMessage({ id });

  const restart = () =>
    order({
      send: (campaign, ...outcomes) => editCampaign(campaign, listingId, ...outcomes, campaignId),
      doneId: 'promote_listing.success.edit.campaign',
      goOn: () =>
        navigation.popTo(PROMOTED_LISTING_ACTIVE_CAMPAIGN, { listingId, isNewData: true }),
    });

  return () =>
    alertDialog.show({
      title: text('promote_listing.edit.campaign.alert.title'),
      description: text('promote_listing.edit.campaign.alert.description'),
      subDescription: text('promote_listing.edit.campaign.alert.subDescription'),
      buttons: [{ text: text('common.cancel') }, { text: text('common.save'), onPress: restart }],
    });
}
