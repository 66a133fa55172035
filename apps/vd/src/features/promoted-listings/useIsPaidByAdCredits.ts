import { useStore } from '@vd/shell/hooks';

/** Whether campaigns cost ad credits instead of Crest credits. The caller observes the store. */
export const useIsPaidByAdCredits = () => !!useStore().features.data['promoted-listing-adcredits'];
