import { TranslationRegistry } from '@core/i18n';
import { ContainerModule } from '@core/injection';
import { AgentsTranslation } from './AgentsTranslation';

export const AgentsModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(AgentsTranslation);
});
