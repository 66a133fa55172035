const listing = 'listingPreviewLink listingTitle { en_GB }';

/** The services of some agents do not know the pages of the listings. */
export const CREDIT_USAGE_QUERY = (hasListing: boolean) => `
  query creditUsage(
    $listingId: ID
    $dateFrom: String
    $dateTo: String
    $activityGroupCodes: [Int]
    $creditTypeCode: Int
    $page: String
  ) {
    creditUsage(
      listingId: $listingId
      dateFrom: $dateFrom
      dateTo: $dateTo
      activityGroupCodes: $activityGroupCodes
      creditTypeCode: $creditTypeCode
      page: $page
    ) {
      data {
        listingId
        ${hasListing ? listing : ''}
        activity { title description }
        channel { code description }
        cost
        creditType { code description }
        date
        product { code description }
        productDuration
      }
      pagination { total nextPageToken limit page }
    }
  }
`;
