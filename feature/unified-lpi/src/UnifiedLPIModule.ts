/*
 * Binds both translations to the same TranslationRegistry identifier; the second binding joins the
 * first and does not replace it.
 */
import { TranslationRegistry } from '@core/i18n';
import { ContainerModule } from '@core/injection';
import { LCATranslation } from './LCATranslation';
import { UnifiedLPITranslation } from './UnifiedLPITranslation';

export const UnifiedLPIModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(UnifiedLPITranslation);
  bind(TranslationRegistry).to(LCATranslation);
});
