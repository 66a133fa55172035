import { ensureInstallationId } from '@core/app-info';
import { AppInitializer } from '@core/app-initializer';
import { BuildProfile } from '@core/env';
import type { Container } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import { NonPersistentDatabase } from '@core/local-database';
import { crashReports } from '@platform/crash-reports';
import { StatsigClient, StatsigProvider } from '@platform/feature-flags';
import { clearCookies } from '@platform/web-view/clearCookies';
import { loadFonts } from '@tessel/theme';

export interface Bootable {
  install(): Container;
}

/** Makes everything ready that the shared features need, and then loads the shell of this build. */
export async function bootstrap(modules: Bootable) {
  // Without its fonts the app is less pretty, and works.
  const fonts = loadFonts().catch((error) => crashReports.capture(error));
  await ensureInstallationId();
  const container = modules.install();

  const flags = container.get(StatsigClient);
  await flags.initialize();

  const database = container.get(NonPersistentDatabase);
  const emptyDatabase = () => database.write((rows) => database.reset(rows));
  await emptyDatabase();
  AgentScope.add(emptyDatabase);
  AgentScope.add(clearCookies); // by which web pages know the agent

  const initializers = container.getAll(AppInitializer);
  await Promise.all([fonts, ...initializers.map((initializer) => initializer.initialize())]);

  const Shell = await loadShell();
  return () => (
    <StatsigProvider client={flags}>
      <Shell />
    </StatsigProvider>
  );
}

/** The code of the other shell is never run. */
const loadShell = () =>
  BuildProfile.select({
    orlenta: async () => (await import('@orl/OrlentaApp')).OrlentaApp,
    default: async () => (await import('@vd/VandeloApp')).VandeloApp,
  })();
