import { settle } from '@core/lifecycle';
import { succeededOr } from '@core/result';
import { type Invoke, invokerOf, requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { Platform } from 'react-native';
import { lastValueFrom } from 'rxjs';
import { flowAtom } from '../../../base/flowAtom';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import {
  type CurrencyTypeCode,
  ListingStatus,
  type Marketplace,
} from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { listingAtom } from '../../../draft/listingAtoms';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import {
  adsProductsAtom,
  loadPlatformPostingActionAtom,
  validatePlatformPostingResultAtom,
} from '../offerings/adsProducts';
import { chargedPlatformsAtom, pricesAtom } from '../offerings/prices';
import { ListingActionType } from './baseActionTypeAtom';
import { FindPostingUseCase } from './FindPostingUseCase';
import { listingActionDetailsAtom } from './listingActionDetailsAtom';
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

/** An order of which nobody knows whether it has arrived. */
const unclearOrderAtom = flowAtom<SentOrder | undefined>(undefined);

interface SentOrder extends Order {
  newPortals: readonly Marketplace[];
  sentAt: number;
}

/**
 * Posts the listing and resolves with what came of it. While one order runs, there is no second; one
 * that is unclear is looked for before anything is bought again.
 */
export const postListingActionAtom = atom(null, async (get, set) => {
  const unclear = get(unclearOrderAtom);
  // One of the two may not have loaded.
  const products = [...get(adsProductsAtom), ...succeededOr(get(pricesAtom), [])];
  const order = sentOrderOf(get(orderAtom), products);
  if (!order || get(postListingResultAtom)?.status === 'loading') return undefined;

  let wanted = unclear ?? order;
  const find = async () => {
    const outcome = await lastValueFrom(invokerOf(get)(FindPostingUseCase, wanted));
    if (outcome.status !== 'success') throw Object(outcome).exception;
    return outcome.data?.results.some(({ isSuccess }) => isSuccess) ? outcome.data : undefined;
  };
  let found: Awaited<ReturnType<typeof find>>;
  let hasLeft = false;
  const settlement = await settle<unknown>({
    async send() {
      if (unclear) found = await find();
      if (found) return found;
      // The agent may have chosen other portals since, at another price.
      wanted = order;
      const outcome = await set(sendAtom, order);
      if (outcome?.status === 'failure') throw outcome.exception;
      hasLeft = outcome === undefined;
      return outcome?.data;
    },
    async wasDone() {
      found = await find();
      return found !== undefined;
    },
  });
  if (hasLeft) return undefined;

  const isKnown = settlement.outcome === 'done' || settlement.outcome === 'refused';
  if (isKnown) set(unclearOrderAtom, undefined);
  else if (settlement.outcome === 'unclear') set(unclearOrderAtom, wanted);
  return settlement.outcome === 'done'
    ? { ...settlement, reply: settlement.reply ?? found }
    : settlement;
});

function sentOrderOf(order: Order | undefined, products: readonly OfferingProduct[]) {
  const isOnline = (portal: Marketplace) =>
    products.some(
      ({ brand, listingStatusCode }) =>
        brand === portal && listingStatusCode === ListingStatus.Active,
    );
  return (
    order && {
      ...order,
      newPortals: order.platforms.filter((portal) => !isOnline(portal)),
      sentAt: Date.now(),
    }
  );
}

interface Posting {
  isLoading: boolean;
  actionType?: ListingActionType;
}

/** Whether an action of the agent is on its way. */
export const postingLoadingAtom = flowAtom<Posting>({ isLoading: false });

/** Set once the listing is posted. From then on there is nothing more to press. */
export const isPostedAtom = flowAtom(false);
