import { TranslationRegistry } from '@core/i18n';
import { ContainerModule } from '@core/injection';
import { KelpioTranslation } from './KelpioTranslation';

export const KelpioModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(KelpioTranslation);
});
