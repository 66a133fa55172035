import type { Enquirer } from '@vd/domain/lead/Lead';
import { IconCall } from '@vd/kit/artwork/contact/IconCall';
import { IconEmail } from '@vd/kit/artwork/contact/IconEmail';
import { WhatsappOutlined } from '@vd/kit/artwork/contact/WhatsappOutlined';

/** The ways to reach an enquirer, in the order of their buttons. */
const contactChannels = [
  {
    cta: 'Call',
    title: 'leads.call',
    icon: IconCall,
    isOpenTo: ({ consumerMobile }: Enquirer) => !!consumerMobile,
  },
  {
    cta: 'WhatsApp',
    title: 'leads.floating_bar.whatsapp',
    icon: WhatsappOutlined,
    isOpenTo: ({ consumerMobile, whatsappUsername }: Enquirer) =>
      !!(consumerMobile || whatsappUsername),
  },
  {
    cta: 'Email',
    title: 'leads.floating_bar.email',
    icon: IconEmail,
    isOpenTo: ({ consumerEmail }: Enquirer) => !!consumerEmail,
  },
] as const;

export type ContactChannel = (typeof contactChannels)[number];

export const channelsOf = (enquirer: Enquirer) =>
  contactChannels.filter(({ isOpenTo }) => isOpenTo(enquirer));
