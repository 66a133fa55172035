import { BuildProfile } from '@core/env';
import { injects } from '@core/injection';
import { succeededOr, success } from '@core/result';
import { BffResource, type ProductEligibility } from '@core/services/mobile-bff';
import { ObservableUseCase } from '@core/usecase';
import { atom } from 'jotai';
import { defer, map } from 'rxjs';
import { flowRequestAtoms } from '../../../base/flowAtom';
import { featuresResultAtom } from '../../../data/entitlements/featuresResultAtom';
import { accountAtom } from '../../../draft/checks/accountAtom';
import { listingAtom } from '../../../draft/listingAtoms';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { buildProfileAtom } from '../../../draft/state';
import { ListingActionType } from '../posting/baseActionTypeAtom';
import { FetchUpdatedListingUseCase } from '../posting/FetchUpdatedListingUseCase';
import { listingActionDetailsAtom } from '../posting/listingActionDetailsAtom';

interface Owned {
  agentId: string;
  listingId: string;
}

/** Which paid products the agent can add to a listing. */
export class FetchProductEligibilityUseCase extends ObservableUseCase<
  [Owned],
  ProductEligibility[]
> {
  constructor(private readonly bff: BffResource) {
    super();
  }

  execute(listing: Owned) {
    return defer(() => this.bff.fetchProducts(listing)).pipe(map(success));
  }

  onException() {}
}
injects(FetchProductEligibilityUseCase, [BffResource]);

const [fetchListingAtom] = flowRequestAtoms((invoke, listingId: number) =>
  invoke(FetchUpdatedListingUseCase, { listingId }),
);
const [fetchProductsAtom, productsAfterPostResultAtom] = flowRequestAtoms(
  (invoke, listing: Owned) => invoke(FetchProductEligibilityUseCase, listing),
);

const ownedAtom = atom((get) => ({
  agentId: succeededOr(get(currentUserResultAtom), undefined)?.id ?? '',
  listingId: get(listingAtom)?.listingId ?? 0,
}));

export const fetchUpdatedListingActionAtom = atom(null, (get, set) =>
  set(fetchListingAtom, get(ownedAtom).listingId),
);

export const refetchProductsAfterPostActionAtom = atom(null, (get, set) => {
  const { agentId, listingId } = get(ownedAtom);
  return set(fetchProductsAtom, { agentId, listingId: String(listingId) });
});

/** Whether the agent is offered more for a listing that was just posted. */
export const isUpsellEligibleAfterPostAtom = atom((get) => {
  const products = succeededOr(get(productsAfterPostResultAtom), []);
  return (
    get(buildProfileAtom) === BuildProfile.Singapore &&
    succeededOr(get(featuresResultAtom), undefined)?.['upsell-experiment'] === true &&
    !get(accountAtom).isCorporate &&
    get(listingAtom)?.projectCategoryTypeCode !== 'C' &&
    get(listingActionDetailsAtom).actionType === ListingActionType.Post &&
    products.some(({ eligible }) => eligible)
  );
});
