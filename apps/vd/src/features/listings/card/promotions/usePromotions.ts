import { promotedListingServiceOf } from '@vd/features/promoted-listings/stores/promotedListingServiceOf';
import { useStore } from '@vd/shell/hooks';

/** How the promotions of the agent's listings stand. The caller observes the store. */
export const usePromotions = () => promotedListingServiceOf(useStore());
