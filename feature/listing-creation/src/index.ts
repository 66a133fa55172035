export {
  backportListingManagementSyncSubject,
  backportUpsellProductsSyncSubject,
} from './core/hostMessages';
export { Screen } from './core/Screen';
export { ListingCreationNavigator } from './navigator/ListingCreationNavigator';
export { TesselCompactModal } from './widgets/TesselCompactModal';
