import { NavigationService } from './NavigationService';

/** Begins the navigation anew: nothing that was open before lies below the route. */
export const startAt = (name: string) =>
  NavigationService.getNavigatorRef()?.resetRoot({ routes: [{ name }] });
