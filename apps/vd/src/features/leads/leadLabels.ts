import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { LeadIntent, LeadSourceAction } from '@vd/domain/lead/leadCodes';

const sources: Record<LeadSourceAction, string> = {
  WHATSAPP: 'leads.whatsapp',
  WHATSAPP2: 'leads.vd_whatsapp',
  EMAIL: 'leads.email',
  SMS: 'leads.sms',
  CALL: 'leads.call',
  PHONE_REVEAL: 'leads.view_phone',
  LINE: 'leads.line',
};

/** How the enquirer got in touch. */
export const leadSourceConversion = ({
  formatMessage,
  value,
}: {
  formatMessage: FormatMessage;
  value?: LeadSourceAction;
}) => {
  const id = value && sources[value];
  return id ? formatMessage({ id }) : 'Not Available';
};

const intents: Record<LeadIntent, string> = {
  BUY: 'lead.enquirer.interest.buying',
  RENT: 'lead.enquirer.interest.renting',
  SELL: 'lead.enquirer.interest.selling',
  LEASE: 'lead.enquirer.interest.letting',
  LET: 'lead.enquirer.interest.letting',
  OTHER: 'lead.enquirer.interest.other',
};

export const interestedIn = (
  intent: LeadIntent | null | undefined,
  formatMessage: FormatMessage,
) => {
  const id = intent && intents[intent];
  return id ? formatMessage({ id }) : '';
};
