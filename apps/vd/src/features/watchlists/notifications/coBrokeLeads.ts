import { Config } from '@core/env';
import { parseMultilanguageString } from '@vd/base/utilities/text/parseMultilanguageString';
import { LeadSourceAction, LeadType } from '@vd/domain/lead/leadCodes';
import type { User } from '@vd/domain/session/Session';
import type { NotifiedListing, ShownNotification } from './WatchlistNotification';

type Sender = Pick<User, 'agentId' | 'umstid' | 'email'> & { fullName?: string };

/** The agent as other agents read of them: their name may hold a part for each language. */
export const senderOf = (user: User | undefined, locale: string): Sender | undefined =>
  user && { ...user, fullName: parseMultilanguageString(user.fullName, locale) };

/** The enquiry of an agent about the listing of another one. */
export const prepareCreateLeadPayload = (
  { listingId, agent }: NotifiedListing,
  contactSource: LeadSourceAction,
  sender?: Sender,
) => ({
  leadType: LeadType.AgentListing,
  listingId,
  agentId: agent.id,
  contactSource,
  isCoBrokeLead: true,
  region: Config.COUNTRY,
  consumerAgentId: sender?.agentId,
  consumerUmstid: sender?.umstid,
  consumerEmail: sender?.email,
  consumerName: sender?.fullName,
});

/** An enquiry about each of the listings. */
export const prepareGenerateListingLeadsPayload = (
  notifications: readonly ShownNotification[],
  sender?: Sender,
) =>
  notifications.map(({ listingDetails }) =>
    prepareCreateLeadPayload(listingDetails, LeadSourceAction.Whatsapp, sender),
  );

export interface CreatedLead {
  listingId: number;
  leadId: string;
}

export const readCreatedLead = ({ listingId, leadId }: CreatedLead): CreatedLead => ({
  listingId: Number(listingId),
  leadId: `${leadId}`,
});

/** What the watchlist service writes to the agents of the listings. */
export const prepareEnquiryBotTemplate = (
  leads: readonly CreatedLead[],
  notifications: readonly ShownNotification[],
  watchlistId: string,
  sender?: Sender,
) => ({
  watchlistId,
  sender: { agentId: sender?.agentId, name: sender?.fullName, email: sender?.email },
  enquiries: leads.flatMap(({ listingId, leadId }) => {
    const found = notifications.find(
      ({ listingDetails }) => listingDetails.listingId === listingId,
    );
    if (!found) return [];
    const { localizedTitle, urls, agent } = found.listingDetails;
    return {
      listingId,
      leadId,
      listingTitle: localizedTitle,
      listingUrl: urls?.listing?.mobile ?? '',
      agentName: agent.name,
      agentMobile: agent.mobile,
    };
  }),
});
