import { lazyScreen } from '@core/navigation';
import { Application } from '../application';
import { ApolloInitiator } from '../graphql/ApolloInitiator';

const DevDrawer = lazyScreen(async () => {
  const { CustomFetchLogger, DevDrawer: Drawer } = await import('@orl/atelion-dev-drawer');
  CustomFetchLogger.install();
  return Drawer;
});

/** A build of the team begins with what its developers have chosen. */
export const AppLauncher = () => (Application.isInternal ? <DevDrawer /> : <ApolloInitiator />);
