import { useStore } from '@vd/domain/useStore';
import { promotedListingServiceOf } from './promotedListingServiceOf';

/** How the promotions of the agent's listings stand. The caller observes the store. */
export const usePromotions = () => promotedListingServiceOf(useStore());
