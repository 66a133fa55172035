import { TranslationRegistry } from '@core/i18n';
import { ContainerModule } from '@core/injection';
import { ListingOverviewTranslation } from './ListingOverviewTranslation';

export const ListingOverviewModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(ListingOverviewTranslation);
});
