import { useTranslate } from '@core/i18n';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

/** The texts of the wizard. */
export const useStepTexts = () => useTranslate(ListingCreationTranslation.namespace);
