import { Config } from '@core/env';
import { Icons } from '@vd/base/constants/Icons';
import { ListingCreationSteps, ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { Countries } from '@vd/base/constants/markets';
import { livePreviewUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import {
  EDIT_LISTING,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_MEDIA,
  WEB,
} from '@vd/base/navigation/routes';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import { chooseEditor } from '@vd/domain/listing/creation/chooseEditor';
import { useConditionalNavigationToCreateListing } from '@vd/domain/listing/creation/useConditionalNavigationToCreateListing';
import type { CardListing } from '@vd/domain/listing/facts/CardListing';
import { ListingVersion } from '@vd/domain/listing/listingCardConstants';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import { issueListingEditRoute, issueListingRoute } from './issueRoutes';

/** What leads from a card into an editor of the listing. */
export function useEditing() {
  const store = useStore();
  const { listings, appState } = store;
  const { navigateToCreateListingV3 } = useConditionalNavigationToCreateListing();
  const alertDialog = useAlertDialog();
  const { formatMessage } = useLocalize();
  const { invalidLocationAnalytics } = useAnalytics();

  const openV3Editor = ({ id, statusCode }: CardListing) =>
    navigateToCreateListingV3({
      id,
      headerTitle: formatMessage({ id: 'ad_product.edit_listing' }),
      listingStatus: statusCode,
    });

  const edit = (item: CardListing, inOlderEditor: object) =>
    chooseEditor(store, item, {
      newer: () => openV3Editor(item),
      older: () => NavigationService.navigate(EDIT_LISTING, { listing: item, ...inOlderEditor }),
    });

  /** Asks whether to go on to `next`, which mends what is in the way. */
  const explain = (texts: Record<'title' | 'body' | 'next', string>, next: () => void, note = '') =>
    alertDialog.show({
      title: texts.title,
      description: () => <Text type={Text.types.ParaRegular2}>{texts.body}</Text>,
      subDescription: note,
      buttons: [
        { text: texts.next, onPress: next },
        { text: formatMessage({ id: 'common.cancel' }) },
      ],
      configs: { buttons: { isReverse: true, isNotUppercase: true } },
    });

  /** The operator doubts where the listing is. Tells so, and whether that keeps it from an action. */
  const getIsLocationInvalid = (item: CardListing, action: 'activate' | 'edit') => {
    const { korvelAffectedListingIds } = listings;
    if (Config.COUNTRY !== Countries.My || !korvelAffectedListingIds.includes(item.id))
      return false;
    const isLive = action === 'edit' && item.statusCode === ListingStatusCodes.Active;
    const text = (part: 'title' | 'body') =>
      formatMessage({ id: `common.message.invalid_location.${part}` }, { action: 'activation' });
    explain(
      {
        title: text('title'),
        body: text('body'),
        next: formatMessage({ id: 'listings.create_new_listing' }),
      },
      () => NavigationService.navigate(EDIT_LISTING, {}),
      isLive ? formatMessage({ id: 'common.message.invalid_location.note' }) : undefined,
    );
    invalidLocationAnalytics.sendAnalytics({ action });
    return true;
  };

  const showRequiredMissingPhotosAlert = (item: CardListing) => {
    const text = (part: string) =>
      formatMessage({ id: `listings.issues_to_fix.unit_photos.${part}` });
    explain({ title: text('title'), body: text('body'), next: text('btn_text') }, () =>
      item.version === ListingVersion.V3
        ? openV3Editor(item)
        : NavigationService.navigate(EDIT_LISTING, { route: EDIT_LISTING_MEDIA, listing: item }),
    );
  };

  const openEditor = ({ item, issues }: CardContext, params: object) => {
    if (getIsLocationInvalid(item, 'edit')) return;
    edit(item, { route: issueListingEditRoute(item, issues), ...params });
  };

  const editListing = (card: CardContext) =>
    openEditor(card, { canBeExtended: card.item.repostStatus?.now ?? true });

  /** Opens the editor where the first issue is mended, with what is wrong in view. */
  const handleIssuePress = (card: CardContext) => {
    const step = issueListingRoute(card.item, card.issues);
    const isAtOneStep = step !== ListingCreationSteps.Preview;
    openEditor(
      card,
      isAtOneStep ? { validateOnFirstVisit: true, scrollToFirstErrorOnFirstVisit: true, step } : {},
    );
  };

  const editLocationListing = (item: CardListing) => edit(item, { route: EDIT_LISTING_LOCATION });

  const openPreview = ({ item, headerTitle }: CardContext) => {
    const address = livePreviewUrl(appState.locale) ?? '';
    NavigationService.navigate(WEB, {
      uri: `${address.replace('<listing_id>', `${item.id}`)}?isPreview=true`,
      headerTitle,
      useSafe: true,
      useToolbar: true,
      iconGoBack: Icons.Close,
    });
  };

  return {
    getIsLocationInvalid,
    showRequiredMissingPhotosAlert,
    editListing,
    editLocationListing,
    handleIssuePress,
    openPreview,
  };
}
