export { KycApi, type KycQuery, type KycRecord } from './KycApi';
