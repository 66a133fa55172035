import { AgentScope } from '@core/lifecycle';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useGlobalAlertTessel } from '@vd/base/overlays/overlays';
import { getLeadTitle } from '@vd/domain/lead/getLeadTitle';
import type { Enquirer, Lead } from '@vd/domain/lead/Lead';
import type { ContactCta, LeadCtaClickSource } from '@vd/domain/lead/leadAnalytics';
import { findAndUpdateLeadItem } from '@vd/domain/lead/leadSections';
import { useStore } from '@vd/domain/useStore';

/**
 * Tells the service that the agent has contacted an enquirer. While it does not know, the agent is
 * told so, and can have it told again.
 */
export function useMarkAsContacted(source: LeadCtaClickSource) {
  const { leads } = useStore();
  const { untold } = leads;
  const alert = useGlobalAlertTessel();
  const { formatMessage } = useLocalize();

  const tellAgain = () => Promise.all([...untold.values()].map(({ tell }) => tell()));

  const showUntold = () => {
    if (untold.size === 0) return;
    const names = new Set([...untold.values()].map(({ name }) => name));
    AgentScope.add(alert.close);
    alert.show({
      color: 'orange',
      description: formatMessage({ id: 'lead.not_marked' }, { name: [...names].join(', ') }),
      offsetBottomNav: true,
      autoHide: false,
      onClose: () => untold.clear(),
      ctas: [
        {
          label: formatMessage({ id: 'common.retry' }),
          variant: 'secondary',
          onClick: () => tellAgain().then(showUntold),
        },
      ],
    });
  };

  return async function mark(
    lead: Pick<Lead, 'leadId'> & Enquirer,
    cta: ContactCta,
    onKnown: () => void,
  ) {
    const { leadId } = lead;
    const isSameAgent = AgentScope.watch();

    const tell = async () => {
      const isKnown = (await leads.markAsContacted(leadId, cta, source)) !== false;
      if (!isSameAgent()) return;
      if (!isKnown) {
        const name = getLeadTitle(lead) ?? formatMessage({ id: 'leads.lead' });
        untold.set(leadId, { name, tell });
        return;
      }
      untold.delete(leadId);
      // The list may show the lead as well, wherever the agent has answered it.
      leads.data = findAndUpdateLeadItem(leadId, leads.data, true, true) ?? leads.data;
      onKnown();
    };

    const isFirst = untold.size === 0;
    await tell();
    // Once one gets through, those that failed before do as well.
    if (!untold.has(leadId)) await tellAgain();
    if (!isFirst && untold.size === 0 && isSameAgent()) alert.close();
    showUntold();
  };
}
