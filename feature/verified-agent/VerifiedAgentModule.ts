import { TranslationRegistry } from '@core/i18n';
import { ContainerModule } from '@core/injection';
import { VerifiedAgentTranslation } from './VerifiedAgentTranslation';

export const VerifiedAgentModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(VerifiedAgentTranslation);
});
