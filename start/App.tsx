import { BuildProfile } from '@core/env';
import { orlentaTheme } from '@tessel/orlenta-theme';
import { createProvider } from '@tessel/theme';
import { Modules } from './Modules';
import { modularApp } from './modularApp';

const ModularApp = modularApp(Modules);

const TesselProvider = BuildProfile.select({
  orlenta: () => createProvider({ theme: { light: orlentaTheme } }),
  default: () => createProvider(),
})();

export const App = () => (
  <TesselProvider>
    <ModularApp />
  </TesselProvider>
);
