import { useStore } from '@vd/domain/useStore';

/** Whether campaigns cost ad credits instead of Crest credits. The caller observes the store. */
export const useIsPaidByAdCredits = () => !!useStore().features.data['promoted-listing-adcredits'];
