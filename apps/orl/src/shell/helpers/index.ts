export { Analytics } from '../analytics/Analytics';
export { BrazeUtils } from './BrazeUtils';
export { DateFormatter, type GivenDate } from './DateFormatter';
export { DeviceHelper } from './DeviceHelper';
export { EarlyUpgradeHelper } from './EarlyUpgradeHelper';
export { NumberFormatter } from './NumberFormatter';
export { UserHelper } from './UserHelper';
export { VerifyAccountExpired } from './VerifyAccountExpired';
export { WhatsApp } from './WhatsApp';
