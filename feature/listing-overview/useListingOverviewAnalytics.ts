/*
 * Gives the screens one function per event of the report. They all go through one inner function,
 * which adds the agent, package, client and platform to the details of the event and passes the
 * whole to the shared screen tracker. Agent and package come from atoms, so callers pass just what
 * belongs to the event.
 */
import { useScreenEventTracker } from '@core/analytics';
import { BuildProfile } from '@core/env';
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { Platform } from 'react-native';
import { ALO_CATEGORY, ALO_EVENT, AloAction, AloClientType, AloExportFormat } from './aloEvents';
import { listingOverviewAgentIdAtom, listingOverviewPackageTypeAtom } from './atoms';

interface Listing {
  listingId: number;
}

/**
 * Every field may be left out, and so may the object: trackViewAlo() reports the view without a
 * source.
 */
interface Entry {
  entrySource?: string;
  sourceLabel?: string;
  eventLocation?: string;
}

/** Reports what the agent does with the report. */
export function useListingOverviewAnalytics() {
  const track = useScreenEventTracker();
  // An empty id means that the agent is not known, and is sent as undefined, not as an empty text.
  const agentId = useAtomValue(listingOverviewAgentIdAtom) || undefined;
  const packageType = useAtomValue(listingOverviewPackageTypeAtom) || undefined;

  // The functions keep their identity until the tracker, agent or package changes, so effects may
  // depend on them.
  return useMemo(() => {
    const client = BuildProfile.select<string>({
      orlenta: AloClientType.Orl,
      default: AloClientType.Vdmy,
    });
    // The details are spread last, so a key in them would win over a common one of the same name.
    const report = (label: string, details?: object) =>
      track(ALO_EVENT, {
        label,
        category: ALO_CATEGORY,
        agentId,
        client_type: client,
        market: client,
        platform: Platform.OS,
        package_type: packageType,
        packageType,
        ...details,
      });
    // Takes the label first and the listing later, so a row can be passed as it is: of {
    // listingId: 9 } just listing_id: 9 is sent.
    const reportListing =
      (label: string) =>
      ({ listingId }: Listing) =>
        report(label, { listing_id: listingId });

    return {
      trackViewAlo: ({ entrySource, sourceLabel, eventLocation }: Entry = {}) =>
        report(AloAction.ViewAlo, {
          entry_source: entrySource,
          source_label: sourceLabel,
          event_location: eventLocation,
        }),
      trackClickListingRow: reportListing(AloAction.ClickAloListingRow),
      trackViewListingDetail: reportListing(AloAction.ViewAloListingDetail),
      trackClickViewPerformanceInsights: reportListing(AloAction.ClickAloViewPerformanceInsights),
      trackClickExportToExcel: () =>
        report(AloAction.ClickAloExportToExcel, { export_format: AloExportFormat.Excel }),
    };
  }, [track, agentId, packageType]);
}
