import { Newest } from '@core/lifecycle';
import { featureStore } from '@vd/domain/featureStore';
import { observeAll } from '@vd/domain/observeAll';
import { useStore } from '@vd/domain/useStore';
import { ChartType, ScreenType, type TransactionTypeSg } from './chartCodes';
import { InsightsSubject } from './InsightsSubject';
import { ResolutionLevels } from './presentation';
import type {
  GraphMonth,
  Project,
  PropertyListing,
  RentalTransactions,
  SalesTransactions,
  TransactionAggregation,
  TransactionEdge,
  TransactionMetadata,
  ValuationEstimate,
} from './records';

interface ValuationEstimateData {
  projectValuationEstimates?: ValuationEstimate[];
  unitValuationEstimates?: ValuationEstimate;
  isLoadingProjectValuation: boolean;
  isLoadingUnitValuation: boolean;
  projectValuationError?: string;
  unitValuationError?: string;
}

const noValuation = (): ValuationEstimateData => ({
  projectValuationEstimates: undefined,
  unitValuationEstimates: undefined,
  isLoadingProjectValuation: false,
  isLoadingUnitValuation: false,
  projectValuationError: undefined,
  unitValuationError: undefined,
});

/** What the pages of unit insights know of the property that the agent looks at. */
export class UnitInsightsData extends InsightsSubject {
  haldenData?: SalesTransactions = undefined;
  haldenRentalData?: RentalTransactions = undefined;
  haldenUnitMetaData: TransactionMetadata = {};
  haldenProjectMetaData: TransactionMetadata = {};
  haldenSalesAggregationData: TransactionAggregation = {};
  isLoadingHalden = false;
  haldenError?: string = undefined;

  similarSalesTransaction?: SalesTransactions = undefined;
  similarRentalTransaction?: RentalTransactions = undefined;
  similarProjects: TransactionEdge[] = [];
  /** The nearest comes first. */
  similarProjectNames: string[] = [];
  currentProject?: TransactionEdge = undefined;
  tenureType = '';
  similarListings?: { listings: PropertyListing[]; resolution: ResolutionLevels; count: number } =
    undefined;

  valuationEstimateData = noValuation();
  aiSummary = new Map<string, string>();

  pastTransactions?: TransactionAggregation = undefined;
  pastTransactionsForGraph?: TransactionAggregation = undefined;
  /** Read once they are complete: nobody is told of changes. */
  pastTransactionsForAiSummary?: ReadonlyMap<TransactionTypeSg, TransactionAggregation> = undefined;

  screenType: ScreenType = ScreenType.HistoricalCard;
  chartType: ChartType = ChartType.MedianPsf;
  graphData: GraphMonth[] = [];
  years = '';
  salesAreaSqftMetaData: number[] = [];
  rentalAreaSqftMetaData: number[] = [];

  private readonly fetches = new Map<string, Newest>();

  constructor() {
    super();
    observeAll<UnitInsightsData, 'fetches'>(this, {
      pastTransactionsForAiSummary: false,
      fetches: false,
      fetchesFor: false,
    });
  }

  /** Numbers the requests for one thing that is kept here, whichever page sends them. */
  fetchesFor(thing: string) {
    const known = this.fetches.get(thing) ?? new Newest();
    this.fetches.set(thing, known);
    return known;
  }

  setHaldenLoading(isLoading: boolean) {
    this.isLoadingHalden = isLoading;
  }

  setHaldenError(message: string) {
    this.haldenError = message;
    this.isLoadingHalden = false;
  }

  setHaldenData(sales: SalesTransactions) {
    this.haldenData = sales;
    this.haldenError = undefined;
  }

  setHaldenRentalData(rentals: RentalTransactions) {
    this.haldenRentalData = rentals;
    this.haldenError = undefined;
  }

  sethaldenUnitMetaData(metadata: TransactionMetadata) {
    this.haldenUnitMetaData = metadata;
    this.haldenError = undefined;
  }

  setHaldenProjectMetaData(metadata: TransactionMetadata) {
    this.haldenProjectMetaData = metadata;
    this.haldenError = undefined;
  }

  setHaldenSalesAggregationData(aggregation: TransactionAggregation) {
    this.haldenSalesAggregationData = aggregation;
    this.haldenError = undefined;
  }

  clearHaldenData() {
    this.haldenData = undefined;
    this.haldenError = undefined;
    this.isLoadingHalden = false;
  }

  clearMetaData() {
    this.salesAreaSqftMetaData = [];
    this.rentalAreaSqftMetaData = [];
    this.haldenUnitMetaData = {};
    this.haldenProjectMetaData = {};
  }

  setSimilarSalesTransaction(sales: SalesTransactions) {
    this.similarSalesTransaction = sales;
  }

  setSimilarRentalTransaction(rentals: RentalTransactions) {
    this.similarRentalTransaction = rentals;
  }

  setSimilarProjects(edges: TransactionEdge[]) {
    this.similarProjects = edges;
  }

  setSimilarProjectNames(names: string[]) {
    this.similarProjectNames = names;
  }

  setCurrentProject(edge?: TransactionEdge) {
    this.currentProject = edge;
  }

  setTenureType(tenure: string) {
    this.tenureType = tenure;
  }

  setSimilarListings(listings: PropertyListing[], resolution: ResolutionLevels, count: number) {
    this.similarListings = { listings, resolution, count };
  }

  setProjectValuationEstimates(estimates: ValuationEstimate[]) {
    this.valuationEstimateData.projectValuationEstimates = estimates;
    this.valuationEstimateData.projectValuationError = undefined;
  }

  setUnitValuationEstimates(estimate: ValuationEstimate) {
    this.valuationEstimateData.unitValuationEstimates = estimate;
    this.valuationEstimateData.unitValuationError = undefined;
  }

  setProjectValuationLoading(isLoading: boolean) {
    this.valuationEstimateData.isLoadingProjectValuation = isLoading;
  }

  setUnitValuationLoading(isLoading: boolean) {
    this.valuationEstimateData.isLoadingUnitValuation = isLoading;
  }

  setProjectValuationError(message: string) {
    this.valuationEstimateData.projectValuationError = message;
    this.valuationEstimateData.isLoadingProjectValuation = false;
  }

  setUnitValuationError(message: string) {
    this.valuationEstimateData.unitValuationError = message;
    this.valuationEstimateData.isLoadingUnitValuation = false;
  }

  clearValuationEstimateData() {
    this.valuationEstimateData = noValuation();
  }

  setAiSummary(summary: string, requestType: string) {
    this.aiSummary = new Map(this.aiSummary).set(requestType, summary);
  }

  clearAiSummary() {
    this.aiSummary = new Map();
  }

  setPastTransactions(aggregation?: TransactionAggregation) {
    this.pastTransactions = aggregation;
  }

  setPastTransactionsForGraph(aggregation?: TransactionAggregation) {
    this.pastTransactionsForGraph = aggregation;
  }

  setPastTransactionsForAiSummary(type: TransactionTypeSg, aggregation: TransactionAggregation) {
    this.pastTransactionsForAiSummary = new Map(this.pastTransactionsForAiSummary).set(
      type,
      aggregation,
    );
  }

  setScreenType(screenType: ScreenType) {
    this.screenType = screenType;
  }

  setChartType(chartType: ChartType) {
    this.chartType = chartType;
  }

  setGraphData(months: GraphMonth[]) {
    this.graphData = months;
  }

  setYears(label: string) {
    this.years = label;
  }

  setSalesAreaSqftMetaData(areas: number[]) {
    this.salesAreaSqftMetaData = areas;
  }

  setRentalAreaSqftMetaData(areas: number[]) {
    this.rentalAreaSqftMetaData = areas;
  }

  /** Back to the search within one visit: what a page has loaded of the project itself stays. */
  clear() {
    this.clearSubject();
    this.clearHaldenData();
    this.clearMetaData();
    this.clearValuationEstimateData();
    this.clearAiSummary();
    this.similarSalesTransaction = undefined;
    this.similarRentalTransaction = undefined;
    this.setSimilarListings([], ResolutionLevels.ProjectId, 0);
  }

  /** Also forgets whether a unit or a project was looked at. */
  clearAll() {
    this.clear();
    this.insightType = undefined;
  }

  /** Turns to another project, or to none: nothing of the last one may be read under its name. */
  openProject(project?: Project) {
    for (const fetches of this.fetches.values()) fetches.forget();
    this.clear();
    this.projectDetails = project;
    this.projectDetailsError = false;
    this.haldenRentalData = undefined;
    this.haldenSalesAggregationData = {};
    // Not asked for yet, which is not the same as none.
    this.similarListings = undefined;
    this.similarProjects = [];
    this.similarProjectNames = [];
    this.currentProject = undefined;
    this.tenureType = '';
    this.unitAddress = '';
    this.pastTransactions = undefined;
    this.pastTransactionsForGraph = undefined;
    this.pastTransactionsForAiSummary = undefined;
    this.graphData = [];
    this.projectInsightsBedBath = { bed: '', bath: '', title: '' };
  }
}

export const unitInsightsDataOf = featureStore(
  () => new UnitInsightsData(),
  (data) => data.openProject(),
);

export const useUnitInsightsData = () => unitInsightsDataOf(useStore());
