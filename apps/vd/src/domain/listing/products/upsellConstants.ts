import type { TesselIcon } from '@tessel/icons';
import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What a listing that was just posted is offered. */
export const ProductType = { Zippon: 'zippon', PromotedListing: 'promoted-listing' } as const;

/** Whether the agent liked the offer. */
export const UpsellFeedback = { Positive: 'positive', Negative: 'negative', None: 'none' } as const;
export type UpsellFeedback = ValueOf<typeof UpsellFeedback>;

/** What a product brings more of. */
export const MultiplierType = { Leads: 'leads', Views: 'views' } as const;

export interface Eligibility {
  product: string;
  eligible: boolean;
  errors?: { code?: string | number; message?: string }[];
}

export interface ProductState {
  productType: string;
  endDate: string;
  isActive: boolean;
  isAuto: boolean;
}

interface Multiplier {
  multiplierType: string;
  value: number;
}

export interface UpsellContent {
  /** 0 when nobody knows. */
  listingRanking: number;
  zipponMultiplier: Multiplier;
  promotedMultiplier: Multiplier;
  /** Of Zippon. */
  adCreditPrice: number;
  /** How a listing is promoted unless the agent says otherwise. The budget is that of a day. */
  promotedConfig: { budget: number; priority: string; duration: number };
  adProductStatus?: { listingId: number; agentId: number; products?: ProductState[] };
}

/** Said over the screen while something is under way, or once it is done. */
export interface UpsellOverlay {
  isVisible: boolean;
  isLoader: boolean;
  message: string;
  animated?: boolean;
  icon?: TesselIcon;
}

const nothing: Multiplier = { multiplierType: MultiplierType.Leads, value: 0 };

export const INITIAL_OVERLAY_STATE: UpsellOverlay = {
  isVisible: false,
  isLoader: false,
  message: '',
};

export const INITIAL_UPSELL_CONTENT: UpsellContent = {
  listingRanking: 0,
  zipponMultiplier: nothing,
  promotedMultiplier: nothing,
  adCreditPrice: 0,
  promotedConfig: { budget: 0, priority: '', duration: 0 },
  adProductStatus: {
    listingId: 0,
    agentId: 0,
    products: [{ productType: '', endDate: '', isActive: false, isAuto: false }],
  },
};
