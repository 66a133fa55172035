export type { EndpointKey, ServiceName, Settings } from '../../../settings/Settings';
export { buildSettings } from './buildSettings';
