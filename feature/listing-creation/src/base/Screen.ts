/** The routes of the wizard, in the order in which the agent meets them. */
export const Screen = {
  ListingType: 'ListingType',
  Location: 'Location',
  Details: 'Details',
  Price: 'Price',
  Description: 'Description',
  Gallery: 'Gallery',
  Preview: 'Preview',
  SaveListing: 'SaveListing',
  PlatformPosting: 'PlatformPosting',
} as const;
export type Screen = (typeof Screen)[keyof typeof Screen];
