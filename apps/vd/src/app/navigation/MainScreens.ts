import { lazyScreen } from '@core/navigation';

/** The tabs and all that they lead to: what a login page can do without. */
export const MainScreens = lazyScreen(async () => (await import('./MainModals')).MainModals);
