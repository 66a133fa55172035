export { ALO_CATEGORY, ALO_EVENT, AloAction, AloClientType } from './aloEvents';
export { StatusCode } from './data/reportFilters';
export { ListingOverviewNavigator } from './ListingOverviewNavigator';
