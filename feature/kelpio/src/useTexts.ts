import { useTranslate } from '@core/i18n';
import { KelpioTranslation } from './KelpioTranslation';

/** The texts of the transaction data. */
export const useTexts = () => useTranslate(KelpioTranslation.namespace);
