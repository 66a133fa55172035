import { useTranslate } from '@core/i18n';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

export const useLocationTexts = () => useTranslate(ListingCreationTranslation.namespace);
