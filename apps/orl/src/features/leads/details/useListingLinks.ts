import { pathOf } from '@core/http/pathOf';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import type { LeadDetailsRecord } from '@orl/domain/lead/Lead';
import { enquiredListing } from '../model/enquiredListing';
import { useLeadsMarketplace } from './useLeadsMarketplace';

/** Where everybody finds the listing of a lead: a page on each portal. */
export function useListingLinks(lead?: LeadDetailsRecord) {
  const { consumerWeb, vandeloUrl } = useAppContext().urls;
  const portals = useLeadsMarketplace(lead?.isCrossListingActive, lead?.marketplace);
  const { id } = enquiredListing(lead) ?? {};
  const hosts = { vd: vandeloUrl, orl: consumerWeb };
  return id
    ? portals.map((portal) => ({ portal, address: hosts[portal] + pathOf`/listing/${id}` }))
    : [];
}
