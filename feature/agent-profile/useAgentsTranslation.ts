import { useTranslate } from '@core/i18n';
import { AgentsTranslation } from './AgentsTranslation';

/** The texts of the profile and its editors. */
export const useAgentsTranslation = () => useTranslate(AgentsTranslation.namespace);
