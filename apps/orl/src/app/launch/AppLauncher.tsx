import { lazyScreen } from '@core/navigation';
import { Application } from '@orl/base/application/Application';
import { ApolloInitiator } from './ApolloInitiator';

const DevDrawer = lazyScreen(async () => {
  const [{ CustomFetchLogger }, drawer] = await Promise.all([
    import('@orl/app/dev-drawer/CustomFetchLogger'),
    import('@orl/app/dev-drawer/DevDrawer'),
  ]);
  CustomFetchLogger.install();
  return drawer.DevDrawer;
});

/** A build of the team begins with what its developers have chosen. */
export const AppLauncher = () => (Application.isInternal ? <DevDrawer /> : <ApolloInitiator />);
