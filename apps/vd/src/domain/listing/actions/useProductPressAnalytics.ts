import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import type { AdProduct } from '../ad-products/AdProduct';
import { AdProductsAnalyticsMapper } from '../analytics/AdProductsAnalyticsMapper';
import { AutoRepostAnalyticsMapper } from '../analytics/AutoRepostAnalyticsMapper';
import { ZipponProAnalyticsMapper } from '../analytics/ZipponProAnalyticsMapper';
import type { ManagedListing } from '../ManagedListing';
import * as events from '../products/events';
import { getProductCharge } from '../products/prices';
import { useZipponPro } from '../products/useZipponPro';

const { ZIPPON_PRO_EVENT_LABEL, ZIPPON_PRO_POPUP_NAMES } = events;

interface BookingEvents {
  category: string;
  initiate: string;
  edit: string;
  editAuto?: string;
}

const lumeno: BookingEvents = {
  category: events.ADPRODUCT_CATEGORY_LUMENO,
  initiate: events.ADPRODUCT_CLICK_LUMENO_INITIATE,
  edit: events.ADPRODUCT_CLICK_LUMENO_EDIT,
  editAuto: events.ADPRODUCT_CLICK_LUMENO_EDIT_AUTO,
};

/** The products that are booked for a time, and changed while they run. */
const bookings: Partial<Record<ProductType, BookingEvents>> = {
  [ProductTypes.Lumeno]: lumeno,
  [ProductTypes.RankedLumeno]: lumeno,
  [ProductTypes.BoostV2]: {
    category: events.ADPRODUCT_CATEGORY_BOOST,
    initiate: events.ADPRODUCT_CLICK_BOOST_INITIATE,
    edit: events.ADPRODUCT_CLICK_BOOST_EDIT,
  },
  [ProductTypes.Zippon]: {
    category: events.ADPRODUCT_CATEGORY_ZIPPON,
    initiate: events.ADPRODUCT_CLICK_ZIPPON_INITIATE,
    edit: events.ADPRODUCT_CLICK_ZIPPON_EDIT,
  },
};

/** Reports what is done with the products on a card. */
export function useProductPressAnalytics() {
  const { listings } = useStore();
  const { adproductAnalytics, zipponProAnalytics } = useAnalytics();
  const { isZipponProAllowed, isZipponProNew } = useZipponPro();

  const optionsOf = (listing: ManagedListing) => ({
    listing,
    isDeeplinkFromNotification: listings.isDisplayedListingFromNotification,
    currentCampaign: listings.currentCampaign,
  });

  const sendRepost = (listing: ManagedListing, action: string) =>
    adproductAnalytics.sendAnalytics(
      events.ADPRODUCT_CATEGORY_REPOST,
      action,
      new AdProductsAnalyticsMapper(optionsOf(listing)).map({
        ListingID: listing.id,
        NoOfCredits: getProductCharge(listing.charges, { productType: ProductTypes.Repost }),
      }),
    );

  const sendBooking = (
    listing: ManagedListing,
    { isActive, isAuto }: AdProduct,
    { category, initiate, edit, editAuto = edit }: BookingEvents,
  ) => {
    const payload = new AdProductsAnalyticsMapper(optionsOf(listing)).map();
    if (!isActive) return adproductAnalytics.sendAnalytics(category, initiate, payload);
    const [event, label] = isAuto ? [editAuto, 'Auto'] : [edit, '1 week'];
    adproductAnalytics.sendAnalytics(category, event, payload, label);
  };

  const describeZipponPro = ({ charges }: ManagedListing, product: AdProduct) => {
    const credits = product.creditsCharged ?? 0;
    const plan_name = 'Zippon Pro';
    if (!isZipponProAllowed) {
      return { label: ZIPPON_PRO_EVENT_LABEL.ZIPPON_PRO_CLICK_LOCKED, credits, plan_locked: true };
    }
    if (product.slotsLeft === 0 && !product.isActive) {
      return {
        label: ZIPPON_PRO_EVENT_LABEL.ZIPPON_PRO_NOTIFY_CLICK,
        plan_name,
        status: 'sold_out',
      };
    }
    return {
      label: charges?.[ProductTypes.ZipponProDiscount]
        ? ZIPPON_PRO_EVENT_LABEL.ZIPPON_PRO_PROMO_CLICK
        : ZIPPON_PRO_EVENT_LABEL.ZIPPON_PRO_CLICK,
      plan_name,
      plan_credits: credits,
      slots_left: product.slotsLeft ?? 0,
      is_new: isZipponProNew,
    };
  };

  return {
    sendRepostConfirmed: (listing: ManagedListing) =>
      sendRepost(listing, events.ADPRODUCT_CLICK_REPOST_CONFIRM),

    sendNotificationSwitch: (listing: ManagedListing, isOn: boolean) =>
      zipponProAnalytics.sendAnalytics(
        new ZipponProAnalyticsMapper(optionsOf(listing)).map({
          popup_name: ZIPPON_PRO_POPUP_NAMES.NO_SLOTS,
          status: isOn ? 'on' : 'off',
        }),
        ZIPPON_PRO_EVENT_LABEL.NO_SLOTS_POPUP_CLICK,
      ),

    sendProductPress(listing: ManagedListing, product: AdProduct) {
      const { productType } = product;
      const booking = bookings[productType];
      if (booking) {
        sendBooking(listing, product, booking);
      } else if (productType === ProductTypes.Repost) {
        sendRepost(listing, events.ADPRODUCT_CLICK_REPOST_INITIATE);
      } else if (productType === ProductTypes.AutoRepost) {
        adproductAnalytics.sendAnalytics(
          events.ADPRODUCT_CATEGORY_AUTOREPOST,
          events.ADPRODUCT_CLICK_SCHEDULE_AUTOREPOST,
          new AutoRepostAnalyticsMapper(optionsOf(listing)).map({}),
        );
      } else if (productType === ProductTypes.ZipponPro) {
        const { label, ...plan } = describeZipponPro(listing, product);
        zipponProAnalytics.sendAnalytics(
          new ZipponProAnalyticsMapper(optionsOf(listing)).map(plan),
          label,
        );
      }
    },
  };
}
