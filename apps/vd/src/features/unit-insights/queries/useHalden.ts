import { useStore } from '@vd/domain/useStore';
import { useMemo } from 'react';
import { IntentType, TransactionAggregationPeriodSg, TransactionTypeSg } from '../store/chartCodes';
import type {
  RentalTransactions,
  SalesTransactions,
  TransactionAggregation,
  TransactionFilters,
  TransactionMetadata,
  TransactionPage,
} from '../store/records';
import { type UnitInsightsData, unitInsightsDataOf } from '../store/UnitInsightsData';
import {
  HALDEN_PROJECT_METADATA_SG,
  HALDEN_RENTAL_TRANSACTIONS_SG,
  HALDEN_SALES_TRANSACTIONS_SG,
  HALDEN_UNIT_RENTAL_METADATA_SG,
  HALDEN_UNIT_SALES_METADATA_SG,
  TRANSACTION_AGGREGATION_SG,
} from './haldenDocuments';
import { buildSalesTransactionsSGFilters } from './haldenFilters';
import { handleGraphQLCall } from './handleGraphQLCall';

interface Page {
  first?: number;
  after?: string;
}

/** The list of before goes on with what a further page brings. */
const goOn = (
  { after }: Page,
  before: TransactionPage | undefined,
  next: TransactionPage | undefined,
) => (after ? { ...next, edges: [...(before?.edges ?? []), ...(next?.edges ?? [])] } : next);

function operationsOf(
  store: UnitInsightsData,
  locale: string,
  accessToken: string | undefined,
  isOutage: ((failure: unknown) => boolean) | undefined,
) {
  const headers = { authorization: `Bearer ${accessToken}` };
  /** A further page belongs to the list for which it was asked. */
  const begin = (kind: string, isSimilar: boolean, { after }: Page) => {
    const fetches = store.fetchesFor(isSimilar ? `similar ${kind}` : kind);
    return after ? fetches.follow() : fetches.begin();
  };

  /** What is tried again does all that the first attempt would have done. */
  const ask = <Data extends object>(
    query: string,
    variables: object,
    retry: () => Promise<unknown>,
  ) => handleGraphQLCall<Data>({ query, variables, headers }, locale, store, retry, isOutage);

  const newestFirst = (filters: TransactionFilters, page: Page) => ({
    ...buildSalesTransactionsSGFilters(filters),
    sort: { contractDate: 'desc' },
    ...page,
  });

  const operations = {
    /** Page by page. `isSimilar` fills the list of similar transactions in place of the unit's own. */
    async getData(
      filters: TransactionFilters,
      isSimilar = false,
      page: Page = {},
    ): Promise<SalesTransactions> {
      const isWanted = begin('sales', isSimilar, page);
      const result = await ask<SalesTransactions>(
        HALDEN_SALES_TRANSACTIONS_SG,
        newestFirst(filters, page),
        () => operations.getData(filters, isSimilar, page),
      );
      if (!isWanted()) return result;
      const known = isSimilar ? store.similarSalesTransaction : store.haldenData;
      const sales = goOn(page, known?.salesTransactionsSG, result.salesTransactionsSG);
      const keep = isSimilar ? store.setSimilarSalesTransaction : store.setHaldenData;
      keep({ ...result, salesTransactionsSG: sales });
      return result;
    },

    async getRentalData(
      filters: TransactionFilters,
      isSimilar = false,
      page: Page = {},
    ): Promise<RentalTransactions> {
      const isWanted = begin('rentals', isSimilar, page);
      const result = await ask<RentalTransactions>(
        HALDEN_RENTAL_TRANSACTIONS_SG,
        newestFirst(filters, page),
        () => operations.getRentalData(filters, isSimilar, page),
      );
      if (!isWanted()) return result;
      const known = isSimilar ? store.similarRentalTransaction : store.haldenRentalData;
      const rentals = goOn(page, known?.rentalTransactionsSG, result.rentalTransactionsSG);
      const keep = isSimilar ? store.setSimilarRentalTransaction : store.setHaldenRentalData;
      keep({ ...result, rentalTransactionsSG: rentals });
      return result;
    },

    getProjectList: (
      filters: TransactionFilters,
      intent: IntentType,
      page: Page = {},
    ): Promise<SalesTransactions & RentalTransactions> =>
      ask(
        intent === IntentType.Sale ? HALDEN_SALES_TRANSACTIONS_SG : HALDEN_RENTAL_TRANSACTIONS_SG,
        newestFirst(filters, page),
        () => operations.getProjectList(filters, intent, page),
      ),

    async getUnitMetaData(
      filters: TransactionFilters,
      intent: IntentType = IntentType.Sale,
    ): Promise<TransactionMetadata> {
      const isNewest = store.fetchesFor('unit metadata').begin();
      const result = await ask<TransactionMetadata>(
        intent === IntentType.Sale ? HALDEN_UNIT_SALES_METADATA_SG : HALDEN_UNIT_RENTAL_METADATA_SG,
        buildSalesTransactionsSGFilters(filters),
        () => operations.getUnitMetaData(filters, intent),
      );
      if (isNewest()) store.sethaldenUnitMetaData(result);
      return result;
    },

    /** The rooms and areas of sales and of rentals, each among transactions of its own. */
    async getProjectMetaData(
      sales: TransactionFilters,
      rentals: TransactionFilters,
    ): Promise<TransactionMetadata> {
      const isNewest = store.fetchesFor('project metadata').begin();
      const result = await ask<TransactionMetadata>(
        HALDEN_PROJECT_METADATA_SG,
        {
          salesFilters: buildSalesTransactionsSGFilters(sales).filters,
          rentalFilters: buildSalesTransactionsSGFilters(rentals).filters,
        },
        () => operations.getProjectMetaData(sales, rentals),
      );
      if (isNewest()) store.setHaldenProjectMetaData(result);
      return result;
    },

    /** The sales of the past year. */
    async getSalesAggregationData(
      projectId: number | string | undefined,
      postalCode?: string,
    ): Promise<TransactionAggregation> {
      const filters = {
        ...(projectId && { propertyIdVando: { eq: String(projectId) } }),
        ...(postalCode && { postalCode: { eq: postalCode } }),
      };
      const result = await ask<{ transactionAggregationSG?: TransactionAggregation }>(
        TRANSACTION_AGGREGATION_SG,
        {
          filters,
          aggregationPeriod: TransactionAggregationPeriodSg.Last1Year,
          transactionType: TransactionTypeSg.Sales,
        },
        () => operations.getSalesAggregationData(projectId, postalCode),
      );
      return result.transactionAggregationSG ?? {};
    },
  };
  return operations;
}

const never = () => false;

/**
 * What the transaction service can be asked. Every operation rejects when it fails. Whether one runs
 * is not read here: each page would be drawn anew with every request of any other. A page that goes
 * on without the answers asks quietly: nothing is put in front of it during an outage.
 */
export function useHalden({ isQuiet = false } = {}) {
  const app = useStore();
  const store = unitInsightsDataOf(app);
  const { locale } = app.appState;
  const accessToken = app.auth.data?.accessToken;
  return useMemo(
    () => operationsOf(store, locale, accessToken, isQuiet ? never : undefined),
    [store, locale, accessToken, isQuiet],
  );
}
