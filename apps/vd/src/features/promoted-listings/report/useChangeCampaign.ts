import { PROMOTED_LISTING_EDIT_CAMPAIGN } from '@vd/shell/constants/routes';
import { useAlertDialog, useGlobalSnackbar, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { perform } from '@vd/state/requests';
import type { CampaignReport } from '../stores/CampaignReport';
import { promotedListingServiceOf } from '../stores/promotedListingServiceOf';
import { useCampaignOrder } from '../useCampaignOrder';

interface Options extends Pick<OptionsContext, 'navigation'> {
  listingId: number;
}

/** What an agent can do with a running campaign. */
export function useChangeCampaign({ navigation, listingId }: Options) {
  const store = useStore();
  const { appState, listings } = store;
  const promotions = promotedListingServiceOf(store);
  const order = useCampaignOrder({ navigation });
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();
  const snackbar = useGlobalSnackbar();
  const text = (id: string) => formatMessage({ id });

  const stop = () =>
    order({
      send: (_, ...outcomes) => promotions.stopCampaign(listingId, ...outcomes),
      doneId: 'promote_listing.success.stop.campaign',
      goOn: navigation.goBack,
    });

  return {
    /** Opens the editor, which has to know how long the listing lasts. */
    async editCampaign(campaign: CampaignReport) {
      appState.isLoading = true;
      await perform({
        task: 'finding a promoted listing',
        send: async () => listings.getListingById(listingId) ?? listings.askListing(listingId),
        show({ id, dates }) {
          if (!navigation.isFocused()) return;
          navigation.navigate(PROMOTED_LISTING_EDIT_CAMPAIGN, { listing: { id, dates }, campaign });
        },
        fail: () => snackbar.show({ message: text('common.msg.error') }),
      });
      appState.isLoading = false;
    },

    stopCampaign: () =>
      alertDialog.show({
        title: text('promote_listing.stop.campaign.alert.title'),
        description: text('promote_listing.stop.campaign.alert.description'),
        buttons: [
          { text: text('common.cancel') },
          { text: text('promote_listing.stop.campaign'), onPress: stop },
        ],
        configs: { buttons: { isNotUppercase: true } },
      }),
  };
}
