export type { ServiceName, Settings } from '../../../settings/Settings';
export { buildSettings } from './buildSettings';
