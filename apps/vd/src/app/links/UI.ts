import { NavigationService } from '@vd/base/navigation/NavigationService';
import { dismissListingCreationStack, navigators } from '@vd/base/navigation/openEditor';
import { appStore } from '@vd/domain/AppStore';
import { createLinkHandlers } from './createLinkHandlers';
import { navigateWithinMainModals } from './router/navigateWithinMainModals';
import { openURL } from './router/openURL';

/** Opens a part of the app, whatever asks for it: a link, a notification, a button of a service. */
export const UI = {
  navigators,
  navigateWithinMainModals,
  dismissListingCreationStack,
  openURL,
  ...createLinkHandlers({ openURL, navigate: NavigationService.navigate, store: appStore }),
};
