import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { isoDateStringToHumanReadableDate } from '@vd/base/utilities/dates/dateWithTime';
import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import type { AdProduct } from '../ad-products/AdProduct';
import { AdProductsAnalyticsMapper } from '../analytics/AdProductsAnalyticsMapper';
import { isProductActive } from '../facts/findProduct';
import type { ManagedListing } from '../ManagedListing';
import * as events from './events';

const { ZIPPON_PRO_EVENT_LABEL: labels, ZIPPON_PRO_POPUP_NAMES } = events;
const { Boost, BoostV2, Lumeno, RankedLumeno, Zippon, ZipponPro } = ProductTypes;

/** Of a pair, the first is for what renews itself, or is to stop doing so. */
interface FamilyEvents {
  category: string;
  booked?: [auto: string, manual: string];
  /** The switch was pressed while the product runs, then confirmed or not. */
  asked: string;
  confirmed?: [off: string, on: string];
  cancelled?: [off: string, on: string];
}

const boost: FamilyEvents = {
  category: events.ADPRODUCT_CATEGORY_BOOST,
  booked: [events.ADPRODUCT_CLICK_BOOST_AUTO_BOOK, events.ADPRODUCT_CLICK_BOOST_BOOK],
  asked: events.ADPRODUCT_CLICK_BOOST_AUTO,
  confirmed: [
    events.ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_OFF_AUTOBOOST,
    events.ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_ON_AUTOBOOST,
  ],
  cancelled: [
    events.ADPRODUCT_CLICK_BOOST_CANCEL_TURN_OFF_AUTOBOOST,
    events.ADPRODUCT_CLICK_BOOST_CANCEL_TURN_ON_AUTOBOOST,
  ],
};

const lumeno: FamilyEvents = {
  category: events.ADPRODUCT_CATEGORY_LUMENO,
  booked: [events.ADPRODUCT_CLICK_LUMENO_AUTO_BOOK, events.ADPRODUCT_CLICK_LUMENO_BOOK],
  asked: events.ADPRODUCT_CLICK_LUMENO_AUTO,
  confirmed: [
    events.ADPRODUCT_CLICK_CONFIRM_TURN_OFF_AUTOLUMENO,
    events.ADPRODUCT_CLICK_CONFIRM_TURN_ON_AUTOLUMENO,
  ],
  cancelled: [
    events.ADPRODUCT_CLICK_CANCEL_TURN_OFF_AUTOLUMENO,
    events.ADPRODUCT_CLICK_CANCEL_TURN_ON_AUTOLUMENO,
  ],
};

const families: Partial<Record<ProductType, FamilyEvents>> = {
  [Boost]: { category: boost.category, asked: boost.asked },
  [BoostV2]: boost,
  [Lumeno]: lumeno,
  [RankedLumeno]: lumeno,
  [Zippon]: {
    category: events.ADPRODUCT_CATEGORY_ZIPPON,
    booked: [events.ADPRODUCT_CLICK_ZIPPON_AUTO_BOOK, events.ADPRODUCT_CLICK_ZIPPON_BOOK],
    asked: events.ADPRODUCT_CLICK_ZIPPON_AUTO,
    confirmed: [
      events.ADPRODUCT_CLICK_ZIPPON_CONFIRM_TURN_OFF_AUTOZIPPON,
      events.ADPRODUCT_CLICK_ZIPPON_CONFIRM_TURN_ON_AUTOZIPPON,
    ],
    cancelled: [
      events.ADPRODUCT_CLICK_ZIPPON_CANCEL_TURN_OFF_AUTOZIPPON,
      events.ADPRODUCT_CLICK_ZIPPON_CANCEL_TURN_ON_AUTOZIPPON,
    ],
  },
};

/** What Zippon Pro follows on the listing. */
function getOlderProduct(listing: ManagedListing) {
  if (isProductActive(listing, Zippon)) return 'zippon';
  return isProductActive(listing, BoostV2) ? 'boost' : null;
}

/** Reports how an agent books a product for a listing, and changes its renewal. */
export function useBookingEvents(listing: ManagedListing, credits: number) {
  const { auth, balanceCredit, listings } = useStore();
  const { adproductAnalytics, zipponProAnalytics } = useAnalytics();
  const { formatMessage, locale } = useLocalize();
  const listing_id = listing.id;

  const sendZipponPro = (label: string, details: object) =>
    zipponProAnalytics.sendAnalytics(eventPayLoad(details), label);

  const send = ({ category }: FamilyEvents, event?: string, label?: string) => {
    if (!event) return;
    const mapper = new AdProductsAnalyticsMapper({
      listing,
      isDeeplinkFromNotification: listings.isDisplayedListingFromNotification,
      currentCampaign: listings.currentCampaign,
    });
    adproductAnalytics.sendAnalytics(category, event, mapper.map(), label);
  };

  const endOf = ({ endDate }: AdProduct) =>
    isoDateStringToHumanReadableDate(
      endDate,
      locale,
      'DD MMM YYYY, HH:mm',
      formatMessage({ id: 'hours' }),
    );

  return {
    sendBookAnalyticsEvent({ productType, isAuto }: AdProduct) {
      const family = families[productType];
      if (productType === ZipponPro) {
        sendZipponPro(labels.ZIPPON_PRO_NOW_CLICK, {
          popup_name: ZIPPON_PRO_POPUP_NAMES.ZIPPON_PRO_DETAILS,
          credits_used: credits,
          older_product: getOlderProduct(listing),
          listing_id,
          agent_id: auth.agentId,
        });
      } else if (family) {
        send(family, family.booked?.[isAuto ? 0 : 1], isAuto ? 'Auto' : '1 week');
      }
    },

    /** The answer to the question whether to spend the credits. */
    sendConfirmation({ productType }: AdProduct, confirmation: 'confirm' | 'cancel') {
      if (productType !== ZipponPro) return;
      const isConfirmed = confirmation === 'confirm';
      sendZipponPro(isConfirmed ? labels.ZIPPON_PRO_CONFIRMED : labels.ZIPPON_PRO_CANCELLED, {
        confirmation,
        credits_deducted: credits,
        current_balance: balanceCredit.data,
      });
    },

    sendAutoAnalyticEvent({ productType, isAuto }: AdProduct) {
      const family = families[productType];
      if (productType === ZipponPro) {
        sendZipponPro(isAuto ? labels.AUTO_ZIPPON_PRO_CANCELLED : labels.AUTO_ZIPPON_PRO_CONFIRM, {
          popup_name: ZIPPON_PRO_POPUP_NAMES.ZIPPON_PRO_DETAILS,
          listing_id,
          agent_id: auth.agentId,
        });
      } else if (family) {
        send(family, family.asked);
      }
    },

    sendConfirmAutoAnalytics(product: AdProduct) {
      const family = families[product.productType];
      if (family) send(family, family.confirmed?.[product.isAuto ? 0 : 1]);
      if (product.productType !== ZipponPro || !product.isAuto) return;
      sendZipponPro(labels.AUTO_ZIPPON_PRO_CANCELLED, {
        action: 'cancel',
        end_date: endOf(product),
      });
    },

    handleCancelAutoAdProduct(product: AdProduct) {
      const family = families[product.productType];
      if (family) send(family, family.cancelled?.[product.isAuto ? 0 : 1]);
      if (product.productType !== ZipponPro || !product.isAuto) return;
      sendZipponPro(labels.AUTO_ZIPPON_PRO_CANCELLED, {
        action: 'cancel',
        listing_id,
        end_date: endOf(product),
      });
    },
  };
}
