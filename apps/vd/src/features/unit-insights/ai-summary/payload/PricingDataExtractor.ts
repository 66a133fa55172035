import { TransactionTypeSg } from '../../store/chartCodes';
import type { Comparable, TransactionEdge, ValuationInfo } from '../../store/records';
import type { UnitInsightsData } from '../../store/UnitInsightsData';
import { formatTransactionDate, pastTransactionsOf } from './pastTransactionsOf';

/** Of the reasons that the service gives for an estimate only the figures count. */
function processExplainabilityData(reasons: unknown) {
  if (!Array.isArray(reasons) || reasons.length === 0) return undefined;
  const [first] = reasons;
  if (typeof first === 'string') return reasons;
  if (typeof first !== 'object' || first === null) return undefined;
  return reasons.map((reason) => {
    const { prediction_psf, expected_value_psf, shap_values } = reason ?? {};
    const isComplete = prediction_psf && expected_value_psf && shap_values;
    return isComplete ? { prediction_psf, expected_value_psf, shap_values } : reason;
  });
}

const extractPredictionInfo = (prediction: ValuationInfo['prediction_info']) =>
  prediction && {
    confidence_score: prediction.confidence_score,
    prediction_date: prediction.prediction_date,
    prediction_algorithm: prediction.prediction_algorithm || prediction.matching_level,
    explainability: processExplainabilityData(prediction.explainability),
  };

const extractComparable = ({
  property_market,
  transaction_type,
  transaction_info: transaction,
  property_info: property,
}: Comparable) => ({
  property_market: property_market ?? 'RESIDENTIAL',
  transaction_type: transaction_type ?? 'sales',
  transaction_info: {
    transaction_id: transaction?.transaction_id ?? 0,
    transacted_price: transaction?.transacted_price ?? 0,
    transacted_psf: transaction?.transacted_psf ?? 0,
    transacted_date: transaction?.transacted_date ?? '',
  },
  property_info: {
    property_type: property?.property_type ?? 'CONDO',
    property_type_group: property?.property_type_group ?? 'N',
    property_area_sqft: property?.property_area_sqft ?? 0,
  },
});

function valuationOf({ valuationEstimateData }: UnitInsightsData) {
  const { results } = valuationEstimateData.unitValuationEstimates ?? {};
  const valuation = results?.valuation_info;
  if (!valuation) return undefined;
  const comparables = results.comparables_transactions ?? [];
  return {
    current_estivo_psf: valuation.current_estivo_psf,
    current_estivo: valuation.current_estivo,
    current_estivo_range_lower_limit: valuation.current_estivo_range_lower_limit,
    current_estivo_range_upper_limit: valuation.current_estivo_range_upper_limit,
    current_estivo_fsd: valuation.current_estivo_fsd,
    current_estivo_confidence_score: valuation.current_estivo_confidence_score,
    prediction_info: extractPredictionInfo(valuation.prediction_info),
    total_comparables_transactions: results.total_comparables_transactions ?? comparables.length,
    comparables_transactions: comparables.map(extractComparable),
  };
}

/** The unit's own transactions, or the last one of its kind where it has none. */
function pastOf(
  store: UnitInsightsData,
  edges: readonly TransactionEdge[] | undefined,
  type: TransactionTypeSg,
  priceName: 'salePrice' | 'rentPrice',
) {
  if (edges?.length) return pastTransactionsOf(edges, priceName);
  const last = store.pastTransactionsForAiSummary?.get(type)?.overallAggregation;
  if (!last?.lastTransactedPrice) return [];
  const transactionDate = formatTransactionDate(last.lastTransactedDate);
  return [{ transactionDate, [priceName]: last.lastTransactedPrice }];
}

/** What the unit is worth, and what was paid for it. */
export const PricingDataExtractor = {
  extractPricingData(store: UnitInsightsData) {
    const sales = store.haldenData?.salesTransactionsSG?.edges;
    const rentals = store.haldenRentalData?.rentalTransactionsSG?.edges;
    return {
      valuationInfo: valuationOf(store),
      pastSaleTransactions: pastOf(store, sales, TransactionTypeSg.Sales, 'salePrice'),
      pastRentalTransactions: pastOf(store, rentals, TransactionTypeSg.Rentals, 'rentPrice'),
    };
  },
};
