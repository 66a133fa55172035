import { translationOf } from '@core/i18n';
import { en } from './texts/en';
import { th } from './texts/th';

export const VerifiedAgentTranslation = translationOf('VerifiedAgent', en, th);
