import { t } from '@core/i18n';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

/** The texts of the wizard, for what is said outside of a component. */
export const translate = (key: string, values?: Record<string, unknown>) =>
  t(key, { ...values, ns: ListingCreationTranslation.namespace });
