/*
 * Checks that a summary is requested only when the store holds enough for the types asked, and
 * that the request carries the blocks that belong to them. The tests of the request start from
 * complete(), which fills a fresh store, and then take something away or ask for types that do not
 * fit. The last test calls the activity levels directly. The functions test and expect are not
 * imported, so the runner has to provide them as globals.
 */
import type { Transaction } from '../store/records';
import { UnitInsightsData } from '../store/UnitInsightsData';
import type { AiSummaryRequestType } from './aiSummaryCodes';
import { SmartPayloadBuilder } from './payload/SmartPayloadBuilder';
import { summaryRequestOf } from './summaryRequestOf';

/**
 * The project name is not part of the place, because summaryRequestOf takes it from the store.
 */
const place = { unitNumber: '25 Marine Parade Road #04-02', location: 'Marine Parade' };
/**
 * The same record serves as the unit's own sale, as a similar project and as the current project,
 * so its values turn up in several blocks.
 */
const sale: Transaction = {
  id: 's1',
  projectName: 'Coral Court',
  contractDate: '2026-03-14',
  transactedPrice: 1_250_000,
  psf: 1800,
  bedrooms: '2',
  bathrooms: 2,
  propertyTypeEnum: 'CONDOMINIUM',
};
/**
 * Used for sales and rentals alike. The last price and date are what the unit's missing rental is
 * expected to be filled with: 3200 in Feb 2026.
 */
const trend = {
  overallAggregation: {
    lastTransactedPrice: 3200,
    lastTransactedDate: '2026-02-01',
    trend: { monthlyTrend: [{ month: 3, year: 2026, psf: { median: 1800 }, transactionCount: 2 }] },
  },
};

/** A store that knows a unit, or a project, completely. */
function complete(insightType: 'unit' | 'project') {
  const store = new UnitInsightsData();
  // The spaces around the name are deliberate, as the request is expected to hold "Parkway Crest"
  // without them. The group N is expected to come out as CONDO.
  store.openProject({ name: ' Parkway Crest ', property_type_group: 'N', addresses: [] });
  store.setInsightType(insightType);
  store.setUnitAreaSqft(786);
  store.setBedrooms(2);
  store.setHaldenData({ salesTransactionsSG: { edges: [{ node: sale }] } });
  // The first comparable is empty on purpose, to see that it is still counted and filled in.
  store.setUnitValuationEstimates({
    results: {
      valuation_info: {
        current_estivo: 1_300_000,
        current_estivo_psf: 1850,
        current_estivo_range_lower_limit: 1_200_000,
        current_estivo_range_upper_limit: 1_400_000,
      },
      comparables_transactions: [{}, { transaction_info: { transacted_price: 5 } }],
    },
  });
  store.setPastTransactionsForAiSummary('SALES', trend);
  store.setPastTransactionsForAiSummary('RENTALS', trend);
  store.setSimilarListings([], 'projectId', 0);
  store.setSimilarProjects([{ node: sale }]);
  store.setCurrentProject({ node: sale });
  return store;
}

test('a unit is not summed up before it is known what is on the market', () => {
  const store = complete('unit');
  // A function, so that the store is read anew for each expectation.
  const request = () => summaryRequestOf(['UNIT_OVERVIEW'], store, place);
  store.similarListings = undefined;
  expect(request()).toBeUndefined();
  // An empty list is enough. That there are no listings is an answer, while undefined means it is
  // not yet known.
  store.setSimilarListings([], 'projectId', 0);
  expect(request()).toBeDefined();
});

test('a unit is told of with what it is worth and what was paid for it', () => {
  const request = summaryRequestOf(['UNIT_VALUATION_ESTIMATE'], complete('unit'), place);
  // Two comparables are fewer than 5, hence the level limited. The empty one is expected with a
  // price of 0 and the property type of the home.
  expect(request).toMatchObject({
    propertyType: 'CONDO',
    context: {
      ...place,
      projectName: 'Parkway Crest',
      analysis_focus: 'valuation_accuracy',
      market_activity_level: 'limited',
      pricingData: {
        valuationInfo: {
          total_comparables_transactions: 2,
          comparables_transactions: [
            {
              transaction_info: { transacted_price: 0 },
              property_info: { property_type: 'CONDO' },
            },
            { transaction_info: { transacted_price: 5 } },
          ],
        },
        pastSaleTransactions: [{ transactionDate: 'Mar 2026', salePrice: 1_250_000 }],
        // It was never rented out, but others were.
        pastRentalTransactions: [{ transactionDate: 'Feb 2026', rentPrice: 3200 }],
      },
    },
  });
  // toMatchObject lets further members pass, so what must be missing needs an expectation of its
  // own.
  expect(request?.context).not.toHaveProperty('projectData');
});

test('the history of a project goes into its talking points alone', () => {
  // Each type gets a new store, so one request cannot colour the next.
  const contextOf = (type: AiSummaryRequestType) =>
    summaryRequestOf([type], complete('project'), place)?.context;
  expect(contextOf('PROJECT_TALKING_POINTS')).toMatchObject({
    projectHistoricalData: {
      sales: {
        historicalPsf: [{ date: 'Mar 2026', psf: 1800 }],
        historicalVolume: [{ date: 'Mar 2026', volume: 2 }],
      },
    },
  });
  const recent = contextOf('PROJECT_RECENTLY_TRANSACTED');
  // The bathrooms are there only when the intent is a sale. complete() does not set the intent, so
  // this rests on the store's default.
  expect(recent).toMatchObject({
    filterContext: { propertyType: 'CONDOMINIUM' },
    similarTransactions: { transactions: [{ projectName: 'Coral Court', bathrooms: 2 }] },
  });
  expect(recent).not.toHaveProperty('projectHistoricalData');
});

// Each row gives the name of the case, the types asked for, the kind of store and what is changed
// in it. Where nothing is changed, the types themselves are the reason: listings do not count as a
// known market for UNIT_RECENTLY_TRANSACTED, a unit refuses a list with a project type in it, and
// PROJECT_VALUATION_JUSTIFICATION has no readiness check and so is never ready.
test.each<[string, AiSummaryRequestType[], 'unit' | 'project', (store: UnitInsightsData) => void]>([
  ['a unit without bedrooms', ['UNIT_OVERVIEW'], 'unit', (store) => store.setBedrooms(0)],
  ['a unit without area', ['UNIT_OVERVIEW'], 'unit', (store) => store.setUnitAreaSqft(0)],
  [
    'a unit without a value',
    ['UNIT_OVERVIEW'],
    'unit',
    (store) => store.clearValuationEstimateData(),
  ],
  ['the sale of a unit as those around', ['UNIT_RECENTLY_TRANSACTED'], 'unit', () => undefined],
  ['a unit as a project', ['UNIT_OVERVIEW', 'PROJECT_TALKING_POINTS'], 'unit', () => undefined],
  ['the reasons for a value', ['PROJECT_VALUATION_JUSTIFICATION'], 'project', () => undefined],
  [
    'a project without others like it',
    ['PROJECT_PAST_TRANSACTIONS'],
    'project',
    (store) => store.setSimilarProjects([]),
  ],
  [
    'a project without a name',
    ['PROJECT_TALKING_POINTS'],
    'project',
    (store) => store.clearUnitInsightsProjectDetails(),
  ],
])('%s is not summed up', (_, types, insightType, change) => {
  const store = complete(insightType);
  // The store is complete up to here, so the refusal can be put down to this change or to the
  // types.
  change(store);
  expect(summaryRequestOf(types, store, place)).toBeUndefined();
});

test('the market is called as lively as its comparable sales', () => {
  // The lowest count of each of the upper three levels, and the highest of the last. map also
  // passes an index, which the function ignores as it takes one argument.
  const levels = [20, 10, 5, 4].map(SmartPayloadBuilder.categorizeMarketActivity);
  expect(levels).toEqual(['high', 'moderate', 'low', 'limited']);
});
