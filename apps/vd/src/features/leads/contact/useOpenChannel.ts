import { Config } from '@core/env';
import { callNumber, DeeplinkWhatsapp, sendEmail } from '@platform/external-apps';
import { Environment } from '@vd/base/constants/requests';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { Lead } from '@vd/domain/lead/Lead';
import type { ContactCta } from '@vd/domain/lead/leadAnalytics';
import { useStore } from '@vd/domain/useStore';
import { getWhatsAppTemplateMessage } from './getWhatsAppTemplateMessage';
import { useLeadsMarketplace } from './useLeadsMarketplace';

/** Opens a way to the enquirer. In a chat, the answer is already typed. */
export function useOpenChannel(lead: Pick<Lead, 'leadType'> & Partial<Lead>) {
  const { auth, configs, appState, features } = useStore();
  const { formatMessage } = useLocalize();
  const portals = useLeadsMarketplace(lead.isCrossListingActive, lead.marketplace);
  const { consumerMobile: phone, whatsappUsername, consumerEmail } = lead;

  const openChat = () => {
    const chosen = configs.getConfigs(Config.LOCALE)?.ENV_SELECT;
    const message = getWhatsAppTemplateMessage(
      formatMessage,
      auth.data?.user,
      lead,
      Object.values(Environment).find((name) => name === chosen) ?? Environment.Production,
      appState.locale,
      portals,
      !!features.data['rvx-listing-shortlink'],
    );
    return DeeplinkWhatsapp.link({ phone, whatsappUsername, message });
  };

  const open = {
    Call: () => callNumber(phone ?? ''),
    WhatsApp: openChat,
    Email: () => sendEmail(consumerEmail ?? ''),
  };
  return (cta: ContactCta) => open[cta]();
}
