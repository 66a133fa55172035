import { type Lead, LeadDetailsOtherCta, LeadIntent } from '../../model';

const kinds = {
  ordinary: {
    name: 'leads.lead',
    cardTitle: 'lead.enquirer.details.what.is.lead',
    description: 'lead.enquirer.details.what.is.lead.desc',
  },
  seller: {
    name: 'lead.kind.seller',
    cardTitle: 'lead.enquirer.details.what.is.seller',
    description: 'lead.enquirer.details.what.is.seller.desc',
  },
  verified: {
    name: 'lead.kind.verified',
    cardTitle: 'lead.enquirer.details.what.is.verified.lead',
    description: 'lead.enquirer.details.what.is.verified.lead.desc',
  },
};

/** What kind of lead this is, and how the agent is told about it. */
export function kindOf({ reasonForContact, enquirerType }: Lead) {
  const isSeller = reasonForContact === LeadIntent.Sell;
  const isVerified = enquirerType === 'VERIFIED';
  return {
    ...kinds[isVerified ? 'verified' : isSeller ? 'seller' : 'ordinary'],
    cta: isSeller ? LeadDetailsOtherCta.SellerLead : LeadDetailsOtherCta.Lead,
  };
}
