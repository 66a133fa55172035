import type { Lead } from '@orl/domain/lead/Lead';
import { LeadType } from './leadCodes';

/** The listing that the enquirer asked about. A lead of the agent's profile may name one, too. */
export const enquiredListing = (lead?: Lead) =>
  lead?.type === LeadType.AgentProfile ? null : lead?.listingDetail;
