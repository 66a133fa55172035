import { TranslationRegistry } from '@core/i18n';
import { injects } from '@core/injection';
import { en } from './texts/en';

export class KelpioTranslation extends TranslationRegistry {
  static readonly namespace = 'Kelpio';

  namespace() {
    return KelpioTranslation.namespace;
  }

  resource() {
    return { 'en-SG': en, 'en-MY': en, 'en-TH': en, 'th-TH': en };
  }
}
injects(KelpioTranslation);
