import { TranslationRegistry } from '@core/i18n';
import { injects } from '@core/injection';
import { en } from './texts/en';
import { th } from './texts/th';

export class ListingOverviewTranslation extends TranslationRegistry {
  static readonly namespace = 'ListingOverview';

  namespace() {
    return ListingOverviewTranslation.namespace;
  }

  resource() {
    return { 'en-SG': en, 'en-MY': en, 'en-TH': en, 'th-TH': th };
  }
}
injects(ListingOverviewTranslation);
