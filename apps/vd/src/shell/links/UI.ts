import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { appStore } from '@vd/state/AppStore';
import { createLinkHandlers } from './createLinkHandlers';
import { navigateWithinMainModals } from './router/navigateWithinMainModals';
import { dismissListingCreationStack, navigators } from './router/openEditor';
import { openURL } from './router/openURL';

/** Opens a part of the app, whatever asks for it: a link, a notification, a button of a service. */
export const UI = {
  navigators,
  navigateWithinMainModals,
  dismissListingCreationStack,
  openURL,
  ...createLinkHandlers({ openURL, navigate: NavigationService.navigate, store: appStore }),
};
