import { encodeText } from '@platform/links';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

/** What an agent writes to the agent of another's listing; nothing without a signed-in agent. */
export const getCoBrokeWhatsappTemple = (
  formatMessage: FormatMessage,
  listingUrl: string,
  listingAgentName: string,
  listingTitle: string,
  agent: { fullName?: string } | null | undefined,
) =>
  agent
    ? encodeText(
        formatMessage(
          { id: 'lead.whatsapp.co_broke_enquiry_template' },
          { listingAgentName, listingTitle, listingUrl, agentFullName: agent.fullName ?? '' },
        ),
      )
    : undefined;
