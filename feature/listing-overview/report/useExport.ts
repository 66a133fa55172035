/*
 * Exports the report under the given filters for the agent held in an atom, and keeps isExporting
 * true while the action runs. The caller gets the flag and the function to start with; a failure
 * goes to showExportError from the context instead.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { exportListingsActionAtom, listingOverviewAgentIdAtom } from '../atoms';
import type { ReportFilters } from '../data/reportFilters';
import { useListingOverviewContext } from '../ListingOverviewProvider';
import { useListingOverviewAnalytics } from '../useListingOverviewAnalytics';

/** Hands the report on as a file. It runs until the share sheet has closed. */
export function useExport(filters: ReportFilters) {
  const { showExportError } = useListingOverviewContext();
  const { trackClickExportToExcel } = useListingOverviewAnalytics();
  const agentId = useAtomValue(listingOverviewAgentIdAtom);
  const exportListings = useSetAtom(exportListingsActionAtom);
  const [isExporting, setExporting] = useState(false);

  async function exportReport() {
    trackClickExportToExcel();
    setExporting(true);
    const outcome = await exportListings({ agentId, filters });
    setExporting(false);
    // An undefined outcome is not taken for a failure, and showExportError may be absent.
    if (outcome?.status === 'failure') showExportError?.();
  }

  return { isExporting, exportReport };
}
