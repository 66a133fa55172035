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

/** The list of before goes on with what the next page brings. */
const append = (before: TransactionPage | undefined, next: TransactionPage | undefined) => ({
  ...next,
  edges: [...(before?.edges ?? []), ...(next?.edges ?? [])],
});

function operationsOf(store: UnitInsightsData, locale: string, accessToken?: string) {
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
  ) => handleGraphQLCall<Data>({ query, variables, headers }, locale, store, retry);

  const newestFirst = (filters: TransactionFilters, page: Page) => ({
    ...buildSalesTransactionsSGFilters(filters),
    sort: { contractDate: 'desc' },
    ...page,
  });

  const operations = {
    /** `isSimilar` fills the list of similar transactions, page by page, in place of the unit's own. */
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
      const known = store.similarSalesTransaction;
      if (!isSimilar) store.setHaldenData(result);
      else if (!page.after || !known) store.setSimilarSalesTransaction(result);
      else {
        const sales = append(known.salesTransactionsSG, result.salesTransactionsSG);
        store.setSimilarSalesTransaction({ ...result, salesTransactionsSG: sales });
      }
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
      const known = store.similarRentalTransaction;
      if (!isSimilar) store.setHaldenRentalData(result);
      else if (!page.after || !known) store.setSimilarRentalTransaction(result);
      else {
        const rentals = append(known.rentalTransactionsSG, result.rentalTransactionsSG);
        store.setSimilarRentalTransaction({ ...result, rentalTransactionsSG: rentals });
      }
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
      const result = await ask<{ transactionAggregationSG: TransactionAggregation }>(
        TRANSACTION_AGGREGATION_SG,
        {
          filters,
          aggregationPeriod: TransactionAggregationPeriodSg.Last1Year,
          transactionType: TransactionTypeSg.Sales,
        },
        () => operations.getSalesAggregationData(projectId, postalCode),
      );
      return result.transactionAggregationSG;
    },
  };
  return operations;
}

/**
 * What the transaction service can be asked. Every operation rejects when it fails. Whether one runs
 * is not read here: each page would be drawn anew with every request of any other.
 */
export function useHalden() {
  const app = useStore();
  const store = unitInsightsDataOf(app);
  const { locale } = app.appState;
  const accessToken = app.auth.data?.accessToken;
  return useMemo(() => operationsOf(store, locale, accessToken), [store, locale, accessToken]);
}
