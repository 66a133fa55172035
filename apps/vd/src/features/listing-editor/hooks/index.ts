export { useConfirmDismiss } from './useConfirmDismiss';
export { useFetchListingDetails } from './useFetchListingDetails';
export { useFirstErrorFieldPosition } from './useFirstErrorFieldPosition';
export { useFocusNextField } from './useFocusNextField';
export { useSaveListing } from './useSaveListing';
export { useSummaryListing } from './useSummaryListing';
export { useUpdateMediaAfterUpload } from './useUpdateMediaAfterUpload';
