import { IntentType } from './chartCodes';
import { DateRange, DateRangeFilter } from './DateRange';
import { InsightType } from './InsightType';
import type { Project, TransactionFilters, UnitDetails, UnitLeaseInfo } from './records';

const pastYear = (): TransactionFilters => ({
  contractDate: DateRangeFilter(DateRange.Past1Year),
});

/** The property that the agent looks at, and which of its transactions they want to see. */
export abstract class InsightsSubject {
  projectDetails?: Project = undefined;
  projectDetailsError = false;
  insightType?: InsightType = InsightType.Unit;
  intentType: IntentType = IntentType.Sale;

  unitDetails?: UnitDetails = undefined;
  unitAddress = '';
  unitAreaSqft?: number = undefined;
  unitBedrooms?: number = undefined;
  unitBathrooms?: number = undefined;
  unitLeaseInfo?: UnitLeaseInfo = undefined;

  /** Of the similar transactions. */
  filters = pastYear();
  selectedDatelabel: DateRange = DateRange.Past1Year;
  selectedBedBathValues: string[] = [];
  projectInsightsBedBath = { bed: '', bath: '', title: '' };

  setUnitInsightsProjectDetails(project: Project) {
    this.projectDetails = project;
  }

  clearUnitInsightsProjectDetails() {
    this.projectDetails = undefined;
  }

  setProjectDetailsError(hasFailed: boolean) {
    this.projectDetailsError = hasFailed;
  }

  setInsightType(insightType: InsightType) {
    this.insightType = insightType;
  }

  setIntentType(intentType: IntentType) {
    this.intentType = intentType;
  }

  setUnitDetails(unit: UnitDetails) {
    this.unitDetails = unit;
  }

  setUnitAddress(address: string) {
    this.unitAddress = address;
  }

  setUnitAreaSqft(area?: number) {
    this.unitAreaSqft = area;
  }

  setBedrooms(count?: number) {
    this.unitBedrooms = count;
  }

  setBathrooms(count?: number) {
    this.unitBathrooms = count;
  }

  setUnitLeaseInfo(lease: UnitLeaseInfo) {
    this.unitLeaseInfo = { ...this.unitLeaseInfo, ...lease };
  }

  setSsdMopDate(ssdMopDate: string) {
    this.setUnitLeaseInfo({ ssdMopDate });
  }

  setFilters(filters: TransactionFilters) {
    this.filters = { ...this.filters, ...filters };
  }

  setSelectedDatelabel(range: DateRange) {
    this.selectedDatelabel = range;
  }

  setSelectedBedBathValues(items: string[]) {
    this.selectedBedBathValues = items;
  }

  setProjectInsightsBedBath(bed: string, bath: string, title: string) {
    this.projectInsightsBedBath = { bed, bath, title };
  }

  protected clearSubject() {
    this.clearUnitInsightsProjectDetails();
    this.selectedBedBathValues = [];
    this.unitDetails = undefined;
    this.unitAreaSqft = undefined;
    this.unitBedrooms = undefined;
    this.unitBathrooms = undefined;
    this.unitLeaseInfo = undefined;
    this.selectedDatelabel = DateRange.Past1Year;
    this.filters = pastYear();
    this.setIntentType(IntentType.Sale);
  }
}
