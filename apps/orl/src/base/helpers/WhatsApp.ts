import { Config } from '@core/env';
import { links } from '@platform/links';

export const WhatsApp = {
  /** Opens a chat; false where the phone has no WhatsApp. */
  chat: (phone: string, text = '') =>
    links.open(
      `${Config.WHATSAPP_LINKS}${phone.replace(/\D/g, '')}?text=${encodeURIComponent(text)}`,
    ),
};
