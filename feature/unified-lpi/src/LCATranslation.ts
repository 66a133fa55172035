import { TranslationRegistry } from '@core/i18n';
import { injects } from '@core/injection';
import { en } from './texts/lca/en';
import { th } from './texts/lca/th';

export class LCATranslation extends TranslationRegistry {
  static readonly namespace = 'LCA';

  namespace() {
    return LCATranslation.namespace;
  }

  resource() {
    return { 'en-SG': en, 'en-MY': en, 'en-TH': en, 'th-TH': th };
  }
}
injects(LCATranslation);
