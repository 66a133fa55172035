import { Config } from '@core/env';
import { Environment } from '@vd/shell/constants/requests';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { DeeplinkWhatsapp } from '@vd/shell/utilities/external-apps';
import { getWhatsAppTemplateMessage, type Lead, useLeadsMarketplace } from '../model';

/** Opens a chat with the enquirer, in which the answer is already typed. */
export function useWhatsAppChat(lead: Pick<Lead, 'leadType'> & Partial<Lead>) {
  const { auth, configs, appState, features } = useStore();
  const { formatMessage } = useLocalize();
  const portals = useLeadsMarketplace(lead.isCrossListingActive, lead.marketplace);

  return () => {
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
    const { consumerMobile: phone, whatsappUsername } = lead;
    return DeeplinkWhatsapp.link({ phone, whatsappUsername, message });
  };
}
