import { succeededOr } from '@core/result';
import { type Invoke, requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { Platform } from 'react-native';
import { flowAtom } from '../../../base/flowAtom';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import type { CurrencyTypeCode, Marketplace } from '../../../data/listings-wrapper/codes';
import { listingAtom } from '../../../draft/listingAtoms';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import {
  loadPlatformPostingActionAtom,
  validatePlatformPostingResultAtom,
} from '../offerings/adsProducts';
import { chargedPlatformsAtom, pricesAtom } from '../offerings/prices';
import { ListingActionType, listingActionDetailsAtom } from './listingActionDetailsAtom';
import {
  ActivateListingUseCase,
  PublishListingUseCase,
  type Purchase,
  RepostListingUseCase,
} from './postingUseCases';

/** Where in the app the agent pays, as the services are told. */
const origin = `listing-creation-mobile-${Platform.OS}-single`;

const purchaseOf = (brand: Marketplace): Purchase => ({ brand });

interface Order {
  actionType: ListingActionType;
  platforms: readonly Marketplace[];
  isUnifiedAdProductAppEnabled: boolean;
  listingId: number;
  agentId: string;
  expectedCredit: number;
  currencyTypeCode: CurrencyTypeCode;
}

function send(invoke: Invoke, { actionType, platforms, ...order }: Order) {
  const posting = { ...order, origin };
  const purchases = platforms.map(purchaseOf);
  switch (actionType) {
    case ListingActionType.Post:
      return invoke(PublishListingUseCase, { ...posting, publishes: purchases });
    case ListingActionType.Repost:
      return invoke(RepostListingUseCase, { ...posting, reposts: purchases });
    default:
      return invoke(ActivateListingUseCase, { ...posting, reactivates: purchases });
  }
}

const [sendAtom, postListingResultAtom] = requestAtoms(send);

/** What is to be posted; nothing while there is no listing, no portal or no known price. */
const orderAtom = atom((get): Order | undefined => {
  const { actionType, finalCharge } = get(listingActionDetailsAtom);
  const platforms = get(chargedPlatformsAtom);
  const listingId = get(listingAtom)?.listingId;
  const agentId = succeededOr(get(currentUserResultAtom), undefined)?.id;
  const isPriceKnown = get(pricesAtom)?.status === 'success';
  const isReady = isPriceKnown && platforms.length > 0 && actionType !== ListingActionType.Save;
  if (!isReady || !listingId || !agentId) return undefined;
  return {
    actionType,
    platforms,
    listingId,
    agentId,
    expectedCredit: finalCharge,
    isUnifiedAdProductAppEnabled: get(unifiedAdProductAppEnabledAtom),
    currencyTypeCode: get(selectedCreditTypeAtom),
  };
});

export const canPostAtom = atom((get) => get(orderAtom) !== undefined);

/**
 * Whether it is known what can be posted, and for how much. That there is nothing to post is known
 * only with the portals' offers. Writing to it asks again for what is missing.
 */
export const postingTermsAtom = atom(
  (get) => {
    const prices = get(pricesAtom);
    const isNothingToPost = prices?.status === 'success' && !get(canPostAtom);
    return (isNothingToPost ? get(validatePlatformPostingResultAtom) : prices)?.status;
  },
  (get, set) => {
    const offers = get(validatePlatformPostingResultAtom);
    if (offers?.status === 'failure') set(loadPlatformPostingActionAtom);
    set(pricesAtom);
  },
);

/** Posts the listing and resolves with the outcome. While one request runs, there is no second. */
export const postListingActionAtom = atom(null, async (get, set) => {
  const order = get(orderAtom);
  if (!order || get(postListingResultAtom)?.status === 'loading') return undefined;
  return set(sendAtom, order);
});

interface Posting {
  isLoading: boolean;
  actionType?: ListingActionType;
}

/** Whether an action of the agent is on its way. */
export const postingLoadingAtom = flowAtom<Posting>({ isLoading: false });

/** Set once the listing is posted. From then on there is nothing more to press. */
export const isPostedAtom = flowAtom(false);
