import { Config } from '@core/env';
import { NOOP } from '@vd/base/constants/defaults';
import { Countries } from '@vd/base/constants/markets';
import { ProductTypes } from '@vd/base/constants/productCodes';
import { useSingleRun } from '@vd/base/hooks/useSingleRun';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { EDIT_LISTING_MEDIA } from '@vd/base/navigation/routes';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { usePublishListingConfirmationAlert } from '@vd/domain/listing/confirmations/usePublishListingConfirmationAlert';
import { useReactivateListingConfirmationAlert } from '@vd/domain/listing/confirmations/useReactivateListingConfirmationAlert';
import { useRepostListingConfirmationAlert } from '@vd/domain/listing/confirmations/useRepostListingConfirmationAlert';
import { getIsPhotosOnlyMissing } from '@vd/domain/listing/facts/getIsPhotosOnlyMissing';
import { isPast } from '@vd/domain/listing/facts/listingStates';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useAdProductsOptions } from '@vd/domain/listing/products/useAdProductsOptions';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import { isReposted } from '../../document/listingPredicates';
import { editorOrigin } from '../../hooks/editorOrigin';
import { forgetChanges } from '../../hooks/forgetChanges';
import { managedListingOf } from '../../hooks/managedListingOf';
import { useSaveListing } from '../../hooks/useSaveListing';
import { openListings } from '../../navigation/openOverTabs';
import { editListingOf } from '../../stores/editListingOf';
import type { StepNavigation } from '../location/NextStepButton';
import { useActivation } from './useActivation';

interface Options {
  navigation: StepNavigation;
  /** Whether the listing may be reposted now. */
  canBeExtended?: boolean;
  canCrossListed: boolean;
}

/** What the main button of the summary does: it depends on the state of the listing and the market. */
export function usePublish({ navigation, canBeExtended = true, canCrossListed }: Options) {
  const store = useStore();
  const { appState, balanceCredit, listings } = store;
  const editor = editListingOf(store);
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();
  const { save } = useSaveListing();
  const { repost } = useAdProductsOptions();
  const { activateAction } = useActivation(canCrossListed);
  const publishConfirmation = usePublishListingConfirmationAlert();
  const reactivateConfirmation = useReactivateListingConfirmationAlert();
  const repostConfirmation = useRepostListingConfirmationAlert();
  const once = useSingleRun();

  const priceOf = (productType: string) => editor.summaryScreen.changes[productType]?.value ?? 0;

  const repostNow = async () => {
    const listing = managedListingOf(editor.listing);
    if (!listing) return;
    let isDone = false;
    await repost(
      { listing, charge: priceOf(ProductTypes.Repost), origin: editorOrigin(listings) },
      editor.isListingPasting,
      () => {
        isDone = true;
        if (listings.fetchInfo.isUpdate) listings.postListingAction = true;
        forgetChanges(editor);
        openListings();
      },
    );
    // At a price that has changed the service refuses, however often it is asked.
    if (!isDone) await editor.summaryScreen.listingPrices(editor.listing, true);
  };

  const showRequiredMissingPhotosAlert = () => {
    const text = (part: string) =>
      formatMessage({ id: `listings.issues_to_fix.unit_photos.${part}` });
    alertDialog.show({
      title: text('title'),
      description: () => <Text type={Text.types.ParaRegular2}>{text('body')}</Text>,
      buttons: [
        {
          text: text('edit_summary_screen.btn_text'),
          onPress: () => navigation.navigate(EDIT_LISTING_MEDIA),
        },
        { text: formatMessage({ id: 'common.cancel' }) },
      ],
      configs: { buttons: { isNotUppercase: true, isReverse: true } },
    });
  };

  const goOn = (listing: ManagedListing) => {
    const { isListingActive, isListingDraft, summaryScreen } = editor;
    const isThai = Config.COUNTRY === Countries.Th;
    const isRepost = isReposted(editor.listing);
    // With what is taken beside the activation
    const { total } = summaryScreen;
    const activateOnConfirm = () => once(activateAction);

    // A save that fails has told the agent why.
    if (isThai && isListingActive && !canBeExtended) return save().catch(NOOP);
    if (isThai && isRepost) {
      const credits = priceOf(ProductTypes.Repost);
      return repostConfirmation.show({ credits, onConfirm: () => once(repostNow) });
    }
    if (isRepost) return repostNow();
    if (isThai && isListingDraft && total > 0) {
      return publishConfirmation.show({
        credits: total,
        balance: balanceCredit.data,
        onConfirm: activateOnConfirm,
      });
    }
    if (isThai && isPast(listing) && total > 0) {
      return reactivateConfirmation.show({
        credits: total,
        onConfirm: activateOnConfirm,
      });
    }
    return activateAction();
  };

  const handlePress = () =>
    once(async () => {
      const listing = managedListingOf(editor.listing);
      if (!listing) return;
      appState.isLoading = true;
      const issues = await listings.fetchListingIssue(listing);
      appState.isLoading = false;
      if (getIsPhotosOnlyMissing(issues)) showRequiredMissingPhotosAlert();
      else await goOn(listing);
    });

  return { handlePress };
}
