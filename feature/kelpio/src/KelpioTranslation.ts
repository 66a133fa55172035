import { translationOf } from '@core/i18n';
import { en } from './texts/en';

export const KelpioTranslation = translationOf('Kelpio', en);
