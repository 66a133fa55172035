import { links } from '@platform/links';

/** Opens what the phone lets this app notify of. */
export const openNotificationSettings = () => links.openSettings();
