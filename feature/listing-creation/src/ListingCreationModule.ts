import { TranslationRegistry } from '@core/i18n';
import { ContainerModule } from '@core/injection';
import { ListingCreationTranslation } from './ListingCreationTranslation';

export const ListingCreationModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(ListingCreationTranslation);
});
