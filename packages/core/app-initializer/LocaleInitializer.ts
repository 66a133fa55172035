import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { initializeI18n, registerNamespace, TranslationRegistry } from '@core/i18n';
import { all, injects } from '@core/injection';
import { AppInitializer } from './AppInitializer';
import { readItem } from './readItem';

/** Sets the shared features up in the language that the agent chose in the shell. */
export class LocaleInitializer extends AppInitializer {
  constructor(
    private readonly registries: TranslationRegistry[],
    private readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  async execute() {
    const { locale } = await readItem<{ locale: string }>('locale');
    await initializeI18n(this.language(locale));
    for (const registry of this.registries) {
      await registerNamespace(registry.namespace(), registry.resource());
    }
  }

  onError() {}

  /** Until the agent has chosen, the language is that of the market, and so is its currency. */
  private language(chosen?: string) {
    if (this.buildProfile === BuildProfile.Orlenta) return 'en-MY';
    const locale = chosen || (this.buildProfile === BuildProfile.Thailand ? 'th' : 'en');
    return `${locale}-${this.buildProfile.toUpperCase()}`;
  }
}
injects(LocaleInitializer, [all(TranslationRegistry), buildProfileId]);
