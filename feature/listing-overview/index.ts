export { ALO_CATEGORY, ALO_EVENT, AloAction, AloClientType } from './aloEvents';
export { StatusCode } from './data/reportFilters';
export { ListingOverviewModule } from './ListingOverviewModule';
export { ListingOverviewNavigator } from './ListingOverviewNavigator';
