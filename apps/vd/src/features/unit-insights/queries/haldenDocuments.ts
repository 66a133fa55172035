// What is asked of the transaction service. A field that it names otherwise is mended here.

const transaction = `
  id projectName propertyIdVando contractDate transactedPrice psf areaSqft bedrooms bathrooms
  address streetName buildingNumber floor stack storey flatTypeName tenureType completionYear
  hdbEstateCode hdbEstateName propertyTypeEnum saleType latitude longitude`;

const page = 'pageInfo { hasNextPage endCursor totalCount }';

export const HALDEN_SALES_TRANSACTIONS_SG = `
  query SalesTransactionsSG(
    $filters: SalesTransactionsSGFilters, $sort: SalesTransactionsSGSort, $first: Int, $after: String
  ) {
    salesTransactionsSG(filters: $filters, sort: $sort, first: $first, after: $after) {
      edges { node { ${transaction} } }
      ${page}
    }
  }`;

export const HALDEN_RENTAL_TRANSACTIONS_SG = `
  query RentalTransactionsSG(
    $filters: RentalTransactionsSGFilters, $sort: RentalTransactionsSGSort, $first: Int, $after: String
  ) {
    rentalTransactionsSG(filters: $filters, sort: $sort, first: $first, after: $after) {
      edges { node { ${transaction} psfMin areaSqftMin areaSqftMax } }
      ${page}
    }
  }`;

const salesMetadata = 'metadata { bedrooms areaSqft bedBreakdown { bed bathrooms } }';
const rentalMetadata = 'metadata { bedrooms areaSqft }';

export const HALDEN_UNIT_SALES_METADATA_SG = `
  query SalesMetadataSG($filters: SalesTransactionsSGFilters) {
    salesMetadataSG(filters: $filters) { ${salesMetadata} }
  }`;

export const HALDEN_UNIT_RENTAL_METADATA_SG = `
  query RentalMetadataSG($filters: RentalTransactionsSGFilters) {
    rentalMetadataSG(filters: $filters) { ${rentalMetadata} }
  }`;

export const HALDEN_PROJECT_METADATA_SG = `
  query ProjectMetadataSG(
    $salesFilters: SalesTransactionsSGFilters, $rentalFilters: RentalTransactionsSGFilters
  ) {
    salesMetadataSG(filters: $salesFilters) { ${salesMetadata} }
    rentalMetadataSG(filters: $rentalFilters) { ${rentalMetadata} }
  }`;

export const TRANSACTION_AGGREGATION_SG = `
  query TransactionAggregationSG(
    $filters: TransactionAggregationSGFilters!
    $aggregationPeriod: TransactionAggregationPeriod!
    $transactionType: TransactionType!
  ) {
    transactionAggregationSG(
      filters: $filters, aggregationPeriod: $aggregationPeriod, transactionType: $transactionType
    ) {
      overallAggregation {
        lastTransactedPrice
        lastTransactedDate
        transactedPrice { median }
        psf { median }
        trend {
          monthlyTrend { psf { median } transactedPrice { median } transactionCount month year }
        }
      }
    }
  }`;
