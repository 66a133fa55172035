import { translationOf } from '@core/i18n';
import { en } from './texts/en';
import { th } from './texts/th';

export const AgentsTranslation = translationOf('AgentProfile', en, th);
