/*
 * Reads the project side of the store and reshapes it into the plain blocks of a project summary:
 * what the project is, its monthly prices and volumes, the kind of home looked at, and the
 * transactions of similar projects. The functions do not depend on each other's results and only
 * read the store. Values that are not known are mostly left undefined, so that the cleaning of the
 * payload can drop them.
 */
import { IntentType, TransactionTypeSg } from '../../store/chartCodes';
import type { UnitInsightsData } from '../../store/UnitInsightsData';
import { formatTransactionDate } from './pastTransactionsOf';

export interface SummaryContext {
  projectName?: string;
  unitNumber?: string;
  location?: string;
  contextType?: string;
}

export function extractProjectData(
  { projectDetails: project }: UnitInsightsData,
  { projectName, location }: SummaryContext,
) {
  // A missing project and an empty address list are both covered, but a project that is there must
  // have an addresses array.
  const levels = project?.addresses[0]?.administrative_levels;
  // A name or location from the caller wins over the store. An empty string or a 0 becomes
  // undefined through the || below, whereas projectName falls back to an empty string.
  return {
    projectName: projectName ?? project?.name ?? '',
    neighborhood: location ?? levels?.level2?.name,
    completionYear: project?.timeline?.completion_date?.year || undefined,
    tenure: project?.tenure?.name || undefined,
    districtCode: project?.district_code || undefined,
    streetName: project?.developer?.address?.street_name || undefined,
  };
}

function historyOf(
  { pastTransactionsForAiSummary: past }: UnitInsightsData,
  type: TransactionTypeSg,
) {
  // Without a trend both series come out empty instead of failing.
  const months = past?.get(type)?.overallAggregation?.trend?.monthlyTrend ?? [];
  // Month 3 of 2026 is padded to "2026-03-01" and shown as "Mar 2026". A missing median or count
  // becomes NaN, so the month keeps its place in the list.
  const dated = months.map((month) => ({
    date: formatTransactionDate(`${month.year}-${String(month.month).padStart(2, '0')}-01`),
    psf: Number(month.psf?.median ?? Number.NaN),
    volume: Number(month.transactionCount ?? Number.NaN),
  }));
  // Both series come from the same months in the same order, so entries at the same index belong
  // together.
  return {
    historicalPsf: dated.map(({ date, psf }) => ({ date, psf })),
    historicalVolume: dated.map(({ date, volume }) => ({ date, volume })),
  };
}

/**
 * When neither kind has any months, cleanPayload empties this object from the inside and the whole
 * block disappears.
 */
export const extractProjectHistoricalData = (store: UnitInsightsData) => ({
  sales: historyOf(store, TransactionTypeSg.Sales),
  rentals: historyOf(store, TransactionTypeSg.Rentals),
});

/** Which homes of the project the transactions are of. */
export function projectFilterContextOf({
  currentProject,
  projectInsightsBedBath,
}: UnitInsightsData) {
  const { flatTypeName, saleType, propertyTypeEnum } = currentProject?.node ?? {};
  // Each is tested before it is converted, since Number('') is 0 and would read as a home with no
  // bedrooms.
  const { bed, bath } = projectInsightsBedBath;
  return {
    flatTypeName: flatTypeName || undefined,
    transactionType: saleType || undefined,
    propertyType: propertyTypeEnum || undefined,
    bedrooms: bed ? Number(bed) : undefined,
    bathrooms: bath ? Number(bath) : undefined,
  };
}

/**
 * Bathrooms are given for sales only; for any other intent the member is undefined and gets
 * cleaned away.
 */
export const similarTransactionsOf = ({ similarProjects, intentType }: UnitInsightsData) => ({
  transactions: similarProjects.map(({ node }) => ({
    transactionDate: formatTransactionDate(node.contractDate),
    projectName: node.projectName,
    address: node.address,
    flatTypeName: node.flatTypeName,
    streetName: node.streetName,
    propertyType: node.propertyTypeEnum,
    salePricePsf: node.psf,
    saleprice: node.transactedPrice,
    bedrooms: node.bedrooms,
    areaSqft: node.areaSqft,
    bathrooms: intentType === IntentType.Sale ? node.bathrooms : undefined,
  })),
});

/**
 * Works on the same rows as similarTransactionsOf, but a sale carries its bathrooms and a rental
 * its range of area.
 */
export function pastTransactionsOfProjects({ similarProjects, intentType }: UnitInsightsData) {
  const isSale = intentType === IntentType.Sale;
  const transactions = similarProjects.map(({ node }) => ({
    transactionDate: formatTransactionDate(node.contractDate),
    transactedPrice: node.transactedPrice,
    bedrooms: node.bedrooms,
    floorRange: node.floor,
    flatTypeName: node.flatTypeName,
    areaSqft: node.areaSqft,
    propertyType: node.propertyTypeEnum ?? '',
    ...(isSale
      ? { bathrooms: node.bathrooms }
      : { areaSqftMin: node.areaSqftMin, areaSqftMax: node.areaSqftMax }),
  }));
  // The intent also decides the name of the list. An empty list is cleaned away together with the
  // object around it, and summaryRequestOf then finds no pastTransactions.
  return isSale ? { saleTransactions: transactions } : { rentalTransactions: transactions };
}
