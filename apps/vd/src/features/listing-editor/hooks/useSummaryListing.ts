import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { type ProductKey, ProductKeys } from '@vd/base/constants/productCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { Anchor } from '@vd/base/overlays/menuContext';
import { useMenu } from '@vd/base/overlays/overlays';
import { useEnding } from '@vd/domain/listing/actions/useEnding';
import { useProductPresses } from '@vd/domain/listing/actions/useProductPresses';
import { useRepostListingConfirmationAlert } from '@vd/domain/listing/confirmations/useRepostListingConfirmationAlert';
import { getListingTitle } from '@vd/domain/listing/facts/getListingTitle';
import { AD_PRODUCTS_CONFIG } from '@vd/domain/listing/products/productConfig';
import { useAdProductsOptions } from '@vd/domain/listing/products/useAdProductsOptions';
import { useStore } from '@vd/domain/useStore';
import { isProductWithheld } from '../document/isProductWithheld';
import type { ListingDocument } from '../document/ListingDocument';
import { openListings } from '../navigation/openOverTabs';
import { editListingOf } from '../stores/editListingOf';
import { editorOrigin } from './editorOrigin';
import { forgetChanges } from './forgetChanges';
import { managedListingOf } from './managedListingOf';

const keys = Object.keys(AD_PRODUCTS_CONFIG[Config.COUNTRY]) as ProductKey[];

/** What an agent can do with the whole listing from within its editor. */
export function useSummaryListing() {
  const store = useStore();
  const { listings, features } = store;
  const editor = editListingOf(store);
  const { formatMessage, locale } = useLocalize();
  const menu = useMenu();
  const { tellFailure } = useOutcomes();
  const { repost } = useAdProductsOptions();
  const repostConfirmation = useRepostListingConfirmationAlert();
  const { handleProductPress } = useProductPresses();
  const { deactivateListing, handleDeleteButton } = useEnding({
    refreshListing: () => listings.fetchListing({ isUpdate: true }),
  });

  /** The listing as its card has it, which closes when the listing is gone. */
  const cardOf = (document: ListingDocument) => {
    const item = listings.getListingById(document.id ?? 0) ?? managedListingOf(document);
    return (
      item && {
        item,
        headerTitle: getListingTitle(item, locale),
        listingPosition: 0,
        issues: [],
        isListCardExpanded: false,
        setListCardExpanded() {
          forgetChanges(editor);
          openListings();
        },
      }
    );
  };

  const confirmRepost = (document: ListingDocument) => {
    const { type } = AD_PRODUCTS_CONFIG[Config.COUNTRY].repost;
    const listing = managedListingOf(document);
    const isOffered = document.products?.some(({ productType }) => productType === type);
    if (!listing || !isOffered || !editor.summaryScreen.arePricesKnown) {
      tellFailure(undefined, 'common.something.went.wrong');
      return;
    }
    const charge = editor.summaryScreen.changes[type]?.value ?? 0;
    repostConfirmation.show({
      credits: charge,
      async onConfirm() {
        await repost({ listing, charge, origin: editorOrigin(listings) });
        // At a price that has changed the service refuses, however often it is asked.
        await editor.summaryScreen.listingPrices(editor.listing, true);
      },
    });
  };

  return {
    trash(document: ListingDocument) {
      const card = cardOf(document);
      if (card) handleDeleteButton(card);
    },

    menuMoreOptions(anchor: Anchor, document: ListingDocument) {
      const card = cardOf(document);
      if (!card) return;
      const press = (key: ProductKey) => () =>
        handleProductPress(card, { productType: AD_PRODUCTS_CONFIG[Config.COUNTRY][key].type });
      const isHidden = (key: ProductKey) =>
        (key === ProductKeys.Repost && Config.COUNTRY === Countries.Th) ||
        isProductWithheld(AD_PRODUCTS_CONFIG[Config.COUNTRY][key].type, document, features.data);

      const entries: Partial<Record<ProductKey, { id: string; onPress: () => void }>> = {
        [ProductKeys.Boost]: { id: 'boost', onPress: press(ProductKeys.Boost) },
        [ProductKeys.Repost]: { id: 'repost', onPress: () => confirmRepost(document) },
        [ProductKeys.Lumeno]: { id: 'lumeno', onPress: press(ProductKeys.Lumeno) },
        [ProductKeys.Activate]: { id: 'deactivate', onPress: () => deactivateListing(card) },
      };
      menu.show(
        anchor,
        keys
          .filter((key) => !isHidden(key))
          .map((key) => {
            const entry = entries[key];
            return (
              entry && { ...entry, title: formatMessage({ id: `summary.options.${entry.id}` }) }
            );
          }),
      );
    },
  };
}
