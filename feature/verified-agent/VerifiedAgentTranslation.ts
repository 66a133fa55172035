import { TranslationRegistry } from '@core/i18n';
import { injects } from '@core/injection';
import { en } from './texts/en';
import { th } from './texts/th';

export class VerifiedAgentTranslation extends TranslationRegistry {
  static readonly namespace = 'VerifiedAgent';

  namespace() {
    return VerifiedAgentTranslation.namespace;
  }

  resource() {
    return { 'en-SG': en, 'en-MY': en, 'en-TH': en, 'th-TH': th };
  }
}
injects(VerifiedAgentTranslation);
