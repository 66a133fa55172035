import { lazyScreen } from '@core/navigation';
import { Application } from '@orl/base/application/Application';
import { ApolloInitiator } from './ApolloInitiator';

const DevDrawer = lazyScreen(async () => {
  const { CustomFetchLogger, DevDrawer: Drawer } = await import('@orl/app/dev-drawer');
  CustomFetchLogger.install();
  return Drawer;
});

/** A build of the team begins with what its developers have chosen. */
export const AppLauncher = () => (Application.isInternal ? <DevDrawer /> : <ApolloInitiator />);
