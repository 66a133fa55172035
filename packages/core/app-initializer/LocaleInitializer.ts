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

  private language(locale?: string) {
    if (this.buildProfile === BuildProfile.Orlenta) return 'en-MY';
    return locale ? `${locale}-${this.buildProfile.toUpperCase()}` : 'en-SG';
  }
}
injects(LocaleInitializer, [all(TranslationRegistry), buildProfileId]);
