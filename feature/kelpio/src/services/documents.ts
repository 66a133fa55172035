export const SALES_MEDIAN_PRICE_MY_QUERY = `
query SalesMedianPriceMY($filters: SalesMedianPriceMYFilters, $timeInterval: String) {
  salesMedianPriceMY(filters: $filters, timeInterval: $timeInterval) {
    timeIntervalAggregation {
      name
      count
      pricePercentileAggregation { percentile25th percentile50th percentile75th }
      psfPercentileAggregation { percentile25th percentile50th percentile75th }
    }
  }
}`;

export const SALES_MARKET_SHARE_MY_QUERY = `
query SalesMarketShareMY(
  $filters: SalesMarketShareMYFilters
  $sort: SalesMarketShareMYSort
  $page: Int
  $pageSize: Int
) {
  salesMarketShareMY(filters: $filters, sort: $sort, page: $page, pageSize: $pageSize) {
    results {
      project
      city
      state
      landedType
      propertyType
      cropType
      transactionsCount
      median
      medianPsf
    }
    totalTransactionsCount
    uniqueValuesCount
    pageInfo { page totalPages }
  }
}`;

export const SALES_METADATA_MY_QUERY = `
query SalesMetadataMY($filters: SalesMetadataMYFilters, $bucketSize: Int) {
  salesMetadataMY(filters: $filters, bucketSize: $bucketSize) {
    metadata {
      state
      bedrooms
      propertyTypeEnum
      tenureType
      myNoStorey
      city
      landAreaSqft
      cropType
      transactedPrice
    }
  }
}`;

export const SALES_SUGGESTION_MY_QUERY = `
query SalesSuggestionMY(
  $type: String
  $query: String
  $first: Int
  $filters: SalesSuggestionMYFilters
) {
  salesSuggestionMY(type: $type, query: $query, first: $first, filters: $filters) {
    edges {
      node {
        type
        location { address projectName city state }
        property { propertyType }
      }
    }
  }
}`;

export const SALES_TRANSACTIONS_MY_QUERY = `
query SalesTransactionsMY(
  $filters: SalesTransactionsMYFilters
  $sort: SalesTransactionsMYSort
  $after: String
  $first: Int
) {
  salesTransactionsMY(filters: $filters, sort: $sort, after: $after, first: $first) {
    edges {
      node {
        id
        address
        contractDate
        transactedPrice
        psf
        floorAreaSqft
        landAreaSqft
        bedrooms
        myNoStorey
        propertyTypeEnum
        tenureType
        cropType
      }
    }
    pageInfo { hasNextPage endCursor totalCount }
  }
}`;
