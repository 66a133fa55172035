export const CAN_LISTING_CROSS_LISTED = `
  query OrlCrossListing_canListingBeCrossListed($listingId: Float!) {
    orlCrossListing_canListingBeCrossListed(listingId: $listingId) {
      result
    }
  }
`;

export const GET_ORL_CREDIT_PRICE = `
  query OrlCrossListing_getORLCreditPrice {
    orlCrossListing_getORLCreditPrice {
      results {
        postListing
      }
    }
  }
`;

export const GET_ORL_CREDIT_PRICE_ACTIVATION_CREDIT = `
  query getORLActivationCredit($listingId: Float!) {
    orlCrossListing_getORLActivationCredit(listingId: $listingId) {
      results {
        postListing
      }
    }
  }
`;

export const SYNC_CROSS_LISTING = `
  mutation syncCrossListing($listingIds: [Float!]!) {
    orlCrossListing_syncCrossListingFromVD(listingIds: $listingIds) {
      results {
        errorMessage
        success
        listingId
      }
    }
  }
`;
