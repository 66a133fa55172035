/** How an enquirer got in touch. */
export const LeadSourcesMap: Partial<Record<string, string>> = {
  PHONE_REVEAL: 'Phone Reveal',
  CALL: 'Call',
  WHATSAPP: 'WhatsApp',
  SMS: 'SMS',
  ENQUIRY: 'Enquiry',
  EMAIL: 'Email',
  WHATSAPP2: 'Vandelo & Orlenta WhatsApp',
};

/** A source without a label shows its code. */
export const sourceLabel = (source: string) => LeadSourcesMap[source.toUpperCase()] ?? source;
