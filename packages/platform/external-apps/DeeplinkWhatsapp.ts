import { encodeText } from '@platform/links';
import { dialable } from './dialable';
import { ExternalApp } from './ExternalApp';

interface Chat {
  phone?: number | string | null;
  whatsappUsername?: string | null;
  /** Callers hand it over percent-encoded; what still needs it is encoded here. */
  message?: string;
}

class Whatsapp extends ExternalApp {
  constructor() {
    super('Whatsapp');
  }

  link({ phone, whatsappUsername, message = '' }: Chat) {
    const text = message.replace(/[^\w%.~!*'()-]/gu, encodeText);
    const recipient = phone
      ? `phone=${dialable(phone)}`
      : `username=${encodeText(whatsappUsername ?? '')}`;
    return this.open(`whatsapp://send?text=${text}&${recipient}`);
  }
}

export const DeeplinkWhatsapp = new Whatsapp();
