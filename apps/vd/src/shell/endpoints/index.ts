export { createUrl } from './createUrl';
export { type Endpoints, endpointMap } from './endpointMap';
export { getConfigs, provideConfigs } from './getConfigs';
export * from './urls';
