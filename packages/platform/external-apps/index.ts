export { callNumber } from './callNumber';
export { DeeplinkLine } from './DeeplinkLine';
export { DeeplinkWhatsapp } from './DeeplinkWhatsapp';
export { ExternalApps, ExternalAppsConfig } from './ExternalApp';
export { openEmailApp } from './openEmailApp';
export { openNotificationSettings } from './openNotificationSettings';
export { sendEmail } from './sendEmail';
