/*
 * Decides whether the summaries asked for can be written yet and, if so, makes the one request
 * that covers them all. SmartPayloadBuilder first turns the store into blocks; the readiness
 * checks then look at both the store and these blocks, and the blocks are finally folded into the
 * context of the request. Undefined stands for not ready as well as for types that do not fit the
 * subject, so a caller can simply ask again as the store fills.
 */
import { TransactionTypeSg } from '../store/chartCodes';
import { InsightType } from '../store/InsightType';
import { kindOfHome } from '../store/projectCodes';
import type { UnitInsightsData } from '../store/UnitInsightsData';
import type { AiSummaryRequest } from './AiSummaryStreamService';
import { AiSummaryRequestType } from './aiSummaryCodes';
import type { SummaryContext } from './payload/projectFacts';
import { type AiSummaryPayload, SmartPayloadBuilder } from './payload/SmartPayloadBuilder';

/**
 * For a unit every type asked has to be in this list; a single project type among them refuses the
 * whole request.
 */
const unitTypes: readonly AiSummaryRequestType[] = [
  AiSummaryRequestType.UnitOverview,
  AiSummaryRequestType.UnitValuationEstimate,
  AiSummaryRequestType.UnitPastTransactions,
  AiSummaryRequestType.UnitRecentlyTransacted,
];

/**
 * Gives the whole aggregation, which may be there without monthly figures; who needs the months
 * has to look further.
 */
const trendOf = (
  { pastTransactionsForAiSummary: past }: UnitInsightsData,
  type: TransactionTypeSg,
) => past?.get(type)?.overallAggregation;

/**
 * The blocks as cleaning leaves them: one that is missing here had nothing in it.
 */
type Blocks = Omit<AiSummaryPayload, 'insight_type' | 'context'>;

/** What homes like the unit went for. Listings may take its place, but not where it is the subject. */
const isMarketKnown = (store: UnitInsightsData, types: readonly AiSummaryRequestType[]) =>
  Boolean(
    store.similarSalesTransaction ??
      store.similarRentalTransaction ??
      (types.includes(AiSummaryRequestType.UnitRecentlyTransacted)
        ? undefined
        : store.similarListings),
  );

/** A unit without rooms or area is not summed up. */
const isUnitReady = (store: UnitInsightsData, { marketContext, pricingData }: Blocks) =>
  Boolean(store.unitAreaSqft) &&
  Number(store.unitBedrooms) > 0 &&
  Boolean(store.valuationEstimateData.unitValuationEstimates) &&
  Boolean(
    store.haldenData?.salesTransactionsSG?.edges ??
      store.haldenRentalData?.rentalTransactionsSG?.edges,
  ) &&
  Boolean(trendOf(store, TransactionTypeSg.Sales) && trendOf(store, TransactionTypeSg.Rentals)) &&
  Boolean(marketContext && pricingData);

/**
 * A type without an entry is never ready, because the optional call below then gives undefined.
 */
const readyProject: Partial<
  Record<AiSummaryRequestType, (store: UnitInsightsData, blocks: Blocks) => boolean>
> = {
  // The months of either sales or rentals will do here, whereas a unit needs the trends of both.
  [AiSummaryRequestType.ProjectTalkingPoints]: (store, { projectHistoricalData }) =>
    Boolean(projectHistoricalData) &&
    [TransactionTypeSg.Sales, TransactionTypeSg.Rentals].some(
      (type) => trendOf(store, type)?.trend?.monthlyTrend,
    ),
  // With no similar projects the block has been cleaned away, so its presence means there is at
  // least one transaction.
  [AiSummaryRequestType.ProjectRecentlyTransacted]: (
    { currentProject },
    { similarTransactions, filterContext },
  ) => Boolean(currentProject && similarTransactions && filterContext),
  [AiSummaryRequestType.ProjectPastTransactions]: (_, { pastTransactions, filterContext }) =>
    Boolean(pastTransactions && filterContext),
};

/** Where the home lies, and what it is called. */
type SummaryPlace = Required<Pick<SummaryContext, 'unitNumber' | 'location'>>;

/** The request for summaries, once all that they are written from is there. */
export function summaryRequestOf(
  types: readonly AiSummaryRequestType[],
  store: UnitInsightsData,
  place: SummaryPlace,
): AiSummaryRequest | undefined {
  // The payload is built for the first type only, yet every type is tested against it.
  // PROJECT_RECENTLY_TRANSACTED followed by PROJECT_PAST_TRANSACTIONS gives undefined, since no
  // pastTransactions were gathered.
  const [first] = types;
  // A name of nothing but spaces is trimmed to an empty string and counts as missing below.
  const projectName = store.projectDetails?.name?.trim();
  const group = store.projectDetails?.property_type_group;
  if (!first || !projectName) return undefined;

  // Whatever is not a unit is treated as a project.
  const isProject = store.insightType !== InsightType.Unit;
  // The insight_type is set aside, as the request names its types itself.
  const {
    insight_type: _,
    context,
    ...blocks
  } = SmartPayloadBuilder.buildPayload(first, store, {
    projectName,
    unitNumber: isProject ? undefined : place.unitNumber,
    location: place.location,
    contextType: isProject ? InsightType.Project : InsightType.Unit,
  });
  const isReady = isProject
    ? types.every((type) => readyProject[type]?.(store, blocks))
    : types.every((type) => unitTypes.includes(type)) &&
      isMarketKnown(store, types) &&
      isUnitReady(store, blocks);
  if (!isReady) return undefined;
  // The blocks end up beside projectName and analysis_focus, so a block must not share its name
  // with a member of the context, or it would replace it.
  return { types, propertyType: group && kindOfHome[group], context: { ...context, ...blocks } };
}
