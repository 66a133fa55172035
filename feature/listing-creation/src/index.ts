export {
  backportListingManagementSyncSubject,
  backportUpsellProductsSyncSubject,
} from './core/hostMessages';
export { Screen } from './core/Screen';
export { CreditNavigationPage, navigateToCreditPage } from './credits/navigateToCreditPage';
export { ListingCreationNavigator } from './navigator/ListingCreationNavigator';
export { TesselCompactModal } from './widgets/TesselCompactModal';
