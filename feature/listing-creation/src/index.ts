export {
  backportListingManagementSyncSubject,
  backportUpsellProductsSyncSubject,
  latePhotosSubject,
} from '@feature/listing-creation/src/base/hostMessages';
export { Screen } from '@feature/listing-creation/src/base/Screen';
export { TesselCompactModal } from '@feature/listing-creation/src/kit/TesselCompactModal';
export {
  CreditNavigationPage,
  navigateToCreditPage,
} from '@feature/listing-creation/src/wizard/credits/navigateToCreditPage';
export { ListingCreationNavigator } from '@feature/listing-creation/src/wizard/ListingCreationNavigator';
